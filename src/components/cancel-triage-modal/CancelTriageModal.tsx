import { useTranslation } from 'react-i18next';
import { useColors } from '@/core/theme';
import { Button } from '../button/Button';
import { Link } from '../link/Link';
import { Sheet } from '../page/Sheet';
import { Text } from '../text/Text';

type Props = { visible: boolean; exitTriage: () => void; closeModal: () => void };

/** Asks before the patient leaves the triage, because this also cancels the consultation. */
export function CancelTriageModal({ visible, exitTriage, closeModal }: Props) {
  const { t } = useTranslation();
  const colors = useColors();
  return (
    <Sheet
      isVisible={visible}
      title={t('home:triage.cancelTriageModal.leaveTriage')}
      onClose={closeModal}
      footer={
        <>
          <Button title={t('home:triage.cancelTriageModal.continueTriage')} onPress={closeModal} fullWidth />
          <Link
            label={t('home:triage.cancelTriageModal.labelLeaveTriage')}
            color={colors.danger[300]}
            onPress={exitTriage}
          />
        </>
      }
    >
      <Text>{t('home:triage.cancelTriageModal.leaveTriageMessage')}</Text>
    </Sheet>
  );
}
