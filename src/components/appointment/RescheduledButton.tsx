import { useNavigation } from '@react-navigation/native';
import { useState } from 'react';
import { useTranslation } from 'react-i18next';
import type { Appointment, AppointmentDetails } from '@/core/api/types';
import { openBookingWith, rescheduleTokenOf } from '@/flows/appointments/reschedule';
import { Button } from '../button/Button';
import { Link } from '../link/Link';

type Props = {
  item: Appointment | AppointmentDetails;
  /** The token from the list entry, used if the record has none. */
  token?: string;
  /** A link instead of an outlined button. */
  isLabel?: boolean;
};

/** Moves an appointment to another day with the same professional. */
export function RescheduledButton({ item, token = '', isLabel = false }: Props) {
  const { t } = useTranslation();
  const navigation = useNavigation();
  const [isOpening, setIsOpening] = useState(false);
  const rescheduleToken = rescheduleTokenOf(item) || token;
  // Without the token, the platform would keep the old appointment beside the new one. Without a professional, there
  // are no free times to choose from.
  if (!rescheduleToken || !item.idProfissional) return null;

  async function reschedule() {
    setIsOpening(true);
    await openBookingWith(item, navigation, rescheduleToken);
    setIsOpening(false);
  }

  if (isLabel) {
    return (
      <Link
        label={t('myAppointments:details.Guidance.Scheduled.reschedule')}
        disabled={isOpening}
        aria-busy={isOpening}
        onPress={reschedule}
      />
    );
  }
  return (
    <Button
      title={t('components:appointmentCarousel.rescheduleAppointment')}
      onPress={reschedule}
      busy={isOpening}
      outline
      fullWidth
    />
  );
}
