import { useTranslation } from 'react-i18next';
import { Button } from '@/components/button/Button';
import { Sheet } from '@/components/page/Sheet';
import { useAfterSheet } from '@/components/page/useAfterSheet';
import { Text } from '@/components/text/Text';

type Props = { isVisible: boolean; setInvisible: () => void; cancelSignup: () => void };

const texts = 'auth:newSignup.modalExitConfirmation';

/** Asks for confirmation before the data of the sign-up are deleted. */
export function ModalExitConfirmation({ isVisible, setInvisible, cancelSignup }: Props) {
  const { t } = useTranslation();
  const afterSheet = useAfterSheet();

  function leave() {
    setInvisible();
    afterSheet(cancelSignup);
  }

  return (
    <Sheet
      isVisible={isVisible}
      title={t(`${texts}.cancel`)}
      onClose={setInvisible}
      footer={
        <>
          <Button title={t(`${texts}.goBack`)} onPress={setInvisible} fullWidth />
          <Button title={t(`${texts}.cancel`)} onPress={leave} outline fullWidth />
        </>
      }
    >
      <Text>{t(`${texts}.haveSure`)}</Text>
    </Sheet>
  );
}
