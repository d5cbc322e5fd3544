import { AppointmentWasCanceled } from '@/components/cancellation/AppointmentWasCanceled';
import type { QueueEntry } from '@/core/api/types';
import { AttendanceStatus } from '@/core/codes/attendance';
import { freeConsultation } from '@/core/codes/payments';

type Props = {
  isVisible: boolean;
  queue: QueueEntry;
  status?: string;
  isScheduled: boolean;
  /** Opens the rating. Offered only if the professional has cancelled. */
  onRate?: () => void;
};

/** Reports that the professional has cancelled, or that the patient came too late. */
export const CancelledByClinicNotice = ({ isVisible, queue, status, isScheduled, onRate }: Props) => (
  <AppointmentWasCanceled
    isVisible={isVisible}
    status={status}
    scheduled={isScheduled}
    paymentMethod={queue.metodoPagamento ?? freeConsultation}
    aditionalData={{ professionalTypeId: queue.idTipoProfissional }}
    goToRate={status === AttendanceStatus.ATEND_CANC_MEDICO ? onRate : undefined}
  />
);
