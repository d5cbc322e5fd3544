import { useState } from 'react';
import { useTranslation } from 'react-i18next';
import { Button } from '@/components/button/Button';
import type { AppointmentDetails } from '@/core/api/types';
import { useScreen } from '@/core/navigation';
import { openBookingWith } from '@/flows/appointments/reschedule';

/** Button that books another appointment with the same professional. */
export function NewSchedule({ item }: { item: AppointmentDetails }) {
  const { t } = useTranslation();
  const { navigation } = useScreen<'Details'>();
  const [isOpening, setIsOpening] = useState(false);

  async function book() {
    setIsOpening(true);
    await openBookingWith(item, navigation);
    setIsOpening(false);
  }

  return <Button title={t('components:newSchedule.newSchedule')} onPress={book} busy={isOpening} fullWidth />;
}
