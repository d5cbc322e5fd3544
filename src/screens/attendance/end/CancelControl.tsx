import { View } from 'react-native';
import { ButtonCancelAppointment } from '@/components/cancellation/ButtonCancelAppointment';
import type { QueueEntry } from '@/core/api/types';
import { AttendanceStatus } from '@/core/codes/attendance';
import { freeConsultation } from '@/core/codes/payments';
import { isCallStatus } from '@/flows/queue/queueEntry';

type Props = {
  queue: QueueEntry;
  status?: string;
  /** Id of a booked consultation. Undefined for the immediate queue. */
  idAttendance?: string;
  inTipsScreen?: boolean;
};

/**
 * The button that cancels the consultation, while that is possible. Its space stays reserved, so that nothing moves.
 */
export function CancelControl({ queue, status, idAttendance, inTipsScreen }: Props) {
  const isScheduled = idAttendance !== undefined;
  // In the queue, `started` means that a professional has accepted the patient, and they can no longer cancel. For
  // an appointment, the wait only begins with `started`.
  const { AGUARDANDO_ATEND: waiting, ATENDI_INI: started } = AttendanceStatus;
  // Removes the whole button during a call: its open sheet of reasons would cover the way into the call.
  if (isCallStatus(status)) return <View style={{ height: 56 }} />;
  return (
    <View style={{ height: 56 }}>
      <ButtonCancelAppointment
        btnVisible={status === (isScheduled ? started : waiting)}
        scheduled={isScheduled}
        idAttendance={idAttendance}
        idProtocol={queue.idProtocolo}
        professionalTypeId={queue.idTipoProfissional}
        professionalTypeLabel={queue.tipoProfissional}
        professionalGender={queue.sexoProfissional}
        professionalImg={queue.fotoProfissional}
        paymentMethod={queue.metodoPagamento ?? freeConsultation}
        noServiceAttendanceInfo={queue}
        scheduledNoPreference={!isScheduled && queue.idPreFila !== undefined}
        inTipsScreen={inTipsScreen}
      />
    </View>
  );
}
