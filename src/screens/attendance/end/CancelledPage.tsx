import { useTranslation } from 'react-i18next';
import { AppointmentCancelled } from '@/assets/drawings/appointments';
import { Notice } from '@/components/page/Notice';
import { Page } from '@/components/page/Page';
import { resetToHome } from '@/core/navigation';

/** Stands in place of a screen whose consultation was cancelled elsewhere, or is no longer known. */
export function CancelledPage({ title, status }: { title: string; status?: string }) {
  const { t } = useTranslation();
  const isKnown = status?.startsWith('ATENDIMENTO_CANCELADO');
  return (
    <Page title={title}>
      <Notice
        isUrgent
        drawing={<AppointmentCancelled />}
        title={t(
          isKnown
            ? 'home:immediateAttendance.appointmentWasCanceled.scheduledCancel'
            : 'controls:noLongerWaiting',
        )}
        text={t('controls:askAnew')}
        action={{ title: t('controls:home'), onPress: () => resetToHome() }}
      />
    </Page>
  );
}
