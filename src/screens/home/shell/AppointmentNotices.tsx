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

/** Whoever waits for a professional is not told of other appointments. */
function isBusy(state: RootState) {
  // What the notice offers depends on what the clinic does.
  const isClinicUnknown = selectIsClinicConfigLoading(state) && selectClinicServices(state).length === 0;
  return selectIsSigningIn(state) || selectIsWaiting(state) || isClinicUnknown;
}

const paymentOf = (state: RootState) =>
  selectScheduledQueue(state)?.[0]?.[1].filaAtendimento?.metodoPagamento ?? freeConsultation;

/** The notice names no appointment: any type that can be booked lets the patient book anew. */
const bookableType = (state: RootState) =>
  selectClinicServices(state).find(({ atendimentoAgendado }) => atendimentoAgendado)?.id;

/** Tells of appointments that the clinic has cancelled or moved, once the home has nothing else to say. */
export function AppointmentNotices({ isHeld = false }: { isHeld?: boolean }) {
  const isInFront = useIsFocused();
  const { changes, deleteNotification } = useAppointmentNotice();
  const canTell = !useAppSelector(isBusy) && isInFront && !isHeld;
  const professionalTypeId = useAppSelector(bookableType);
  const paymentMethod = useAppSelector(paymentOf);

  return (
    <>
      <AppointmentWasCanceled
        isVisible={canTell && Boolean(changes?.isCancelled && !changes.isRescheduled)}
        status={AttendanceStatus.ATEND_CANC_MEDICO}
        canceledQuery
        aditionalData={{ professionalTypeId }}
        paymentMethod={paymentMethod}
        deleteData={deleteNotification}
      />
      <CanceledRescheduledModal
        isVisible={canTell && Boolean(changes?.isRescheduled)}
        canceledAndRescheduled={Boolean(changes?.isCancelled)}
        deleteData={deleteNotification}
      />
    </>
  );
}
