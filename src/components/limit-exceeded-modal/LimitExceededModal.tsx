import { useTranslation } from 'react-i18next';
import { Button } from '../button/Button';
import { Link } from '../link/Link';
import { Sheet } from '../page/Sheet';
import { Text } from '../text/Text';

type Props = { isVisible: boolean; goToCheckout: () => void; setInvisible: () => void };

/** Asks whether the patient wants to pay, because the limit of their health plan is reached. */
export function LimitExceededModal({ isVisible, goToCheckout, setInvisible }: Props) {
  const { t } = useTranslation();
  return (
    <Sheet
      isVisible={isVisible}
      title={t('components:limitExceededModal.limitExceeded')}
      onClose={setInvisible}
      closesBy="cross"
      footer={
        <>
          <Button title={t('components:limitExceededModal.yes')} onPress={goToCheckout} fullWidth />
          <Link label={t('components:limitExceededModal.not')} onPress={setInvisible} />
        </>
      }
    >
      <Text>{t('components:limitExceededModal.youExceededTheLimit')}</Text>
    </Sheet>
  );
}
