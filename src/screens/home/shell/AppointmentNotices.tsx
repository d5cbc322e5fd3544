import { useIsFocused } from '@react-navigation/native';
import { AppointmentWasCanceled } from '@/components/cancellation/AppointmentWasCanceled';
import { CanceledRescheduledModal } from '@/components/cancellation/CanceledRescheduledModal';
import { AttendanceStatus } from '@/core/codes/attendance';
import { freeConsultation } from '@/core/codes/payments';
import { selectIsWaiting } from '@/flows/queue/isWaiting';
import { type RootState, useAppSelector } from '@/store';
import { selectIsSigningIn } from '@/store/slices/auth';
import { selectClinicServices, selectIsClinicConfigLoading } from '@/store/slices/clinicConfig';
import { selectScheduledQueue } from '@/store/slices/firebaseScheduleAppointments';
import { useAppointmentNotice } from './useAppointmentNotice';

/**
 * Whether the notices have to wait: during a sign-in, while the patient waits for a professional, and until the
 * clinic's services are known.
 */
function mustWait(state: RootState) {
  // The texts of the notice depend on the clinic's services.
  const isClinicUnknown = selectIsClinicConfigLoading(state) && selectClinicServices(state).length === 0;
  return selectIsSigningIn(state) || selectIsWaiting(state) || isClinicUnknown;
}

const paymentOf = (state: RootState) =>
  selectScheduledQueue(state)?.[0]?.[1].filaAtendimento?.metodoPagamento ?? freeConsultation;

/**
 * Any professional type that can be booked, or undefined if there is none. It only decides whether the notice says that
 * the patient can book a new appointment.
 */
const bookableType = (state: RootState) =>
  selectClinicServices(state).find(({ atendimentoAgendado }) => atendimentoAgendado)?.id;

/**
 * Says that the clinic has cancelled or moved appointments. Waits until the other notices of the home
 * screen are closed.
 */
export function AppointmentNotices({ isBlocked = false }: { isBlocked?: boolean }) {
  const isInFront = useIsFocused();
  const { changes, deleteNotification } = useAppointmentNotice();
  const canShow = !useAppSelector(mustWait) && isInFront && !isBlocked;
  const professionalTypeId = useAppSelector(bookableType);
  const paymentMethod = useAppSelector(paymentOf);

  return (
    <>
      <AppointmentWasCanceled
        isVisible={canShow && Boolean(changes?.isCancelled && !changes.isRescheduled)}
        status={AttendanceStatus.ATEND_CANC_MEDICO}
        canceledQuery
        aditionalData={{ professionalTypeId }}
        paymentMethod={paymentMethod}
        deleteData={deleteNotification}
      />
      <CanceledRescheduledModal
        isVisible={canShow && Boolean(changes?.isRescheduled)}
        canceledAndRescheduled={Boolean(changes?.isCancelled)}
        deleteData={deleteNotification}
      />
    </>
  );
}
