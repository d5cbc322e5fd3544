import { useTranslation } from 'react-i18next';
import { Button } from '@/components/button/Button';
import { Link } from '@/components/link/Link';
import { Sheet } from '@/components/page/Sheet';

type Props = {
  modalVisible: boolean;
  professionalName?: string;
  professionalGender?: string;
  /** Called when this is the patient's first consultation with the doctor. */
  onPress: () => void;
  onPressDismiss: () => void;
  onRequestClose: () => void;
};

/**
 * Asks whether this is the patient's first consultation with the doctor. Some clinics have information
 * for new patients.
 */
export function FirstAttendanceModal({
  modalVisible,
  professionalName = '',
  professionalGender,
  onPress,
  onPressDismiss,
  onRequestClose,
}: Props) {
  const { t } = useTranslation();
  const salutation = t(`components:firstAttendanceModal.${professionalGender === 'M' ? 'dr' : 'zaz'}`);
  return (
    <Sheet
      isVisible={modalVisible}
      title={`${t('components:firstAttendanceModal.itsFirstQueryWith')} ${salutation} ${professionalName}?`}
      onClose={onRequestClose}
      footer={
        <>
          <Button title={t('components:firstAttendanceModal.firstQuery')} onPress={onPress} fullWidth />
          <Link label={t('components:firstAttendanceModal.imPatient')} onPress={onPressDismiss} />
        </>
      }
    />
  );
}
