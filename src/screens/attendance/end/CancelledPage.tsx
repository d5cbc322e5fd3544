import { useTranslation } from 'react-i18next';
import { AppointmentCancelled, AppointmentMoved } from '@/assets/drawings/appointments';
import { Notice } from '@/components/page/Notice';
import { Page } from '@/components/page/Page';
import { AttendanceStatus } from '@/core/codes/attendance';
import { goHome, resetToHome, tabNames } from '@/core/navigation';

const messages = 'components:modalReschedule.cancellationMessages';

/** Replaces a screen if its consultation was cancelled, moved to another date, or is no longer known. */
export function CancelledPage({ title, status }: { title: string; status?: string }) {
  const { t } = useTranslation();
  const isCancelled = status?.startsWith('ATENDIMENTO_CANCELADO');
  // A moved appointment needs its own message. Otherwise, the patient would think it is lost and book another one.
  const isMoved = status === AttendanceStatus.ATEND_REAGEN;
  return (
    <Page title={title}>
      <Notice
        isUrgent
        drawing={isMoved ? <AppointmentMoved /> : <AppointmentCancelled />}
        title={t(
          isCancelled
            ? 'home:immediateAttendance.appointmentWasCanceled.scheduledCancel'
            : 'controls:noLongerWaiting',
        )}
        text={t(isMoved ? `${messages}.rescheduleSecondaryMsg` : 'controls:askAnew')}
        action={
          isMoved
            ? {
                title: t(`${messages}.goToScheduleAppointments`),
                onPress: () => goHome(tabNames.appointments()),
              }
            : { title: t('controls:home'), onPress: () => resetToHome() }
        }
      />
    </Page>
  );
}
