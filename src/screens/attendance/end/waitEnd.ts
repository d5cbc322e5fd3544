import type { ScheduledQueueEntry } from '@/core/api/types';
import { AttendanceStatus } from '@/core/codes/attendance';
import { statusOf } from '@/flows/queue/queueEntry';

/**
 * `rate`, `home`: the consultation has taken place. `cancelledByClinic`: the professional or the platform has cancelled
 * it. `cancelled`: the patient has cancelled it, here or elsewhere, or it was moved to another date.
 */
export type WaitEnd = 'rate' | 'home' | 'cancelledByClinic' | 'cancelled';

const cancellations: Record<string, WaitEnd> = {
  [AttendanceStatus.ATEND_CANC_MEDICO]: 'cancelledByClinic',
  [AttendanceStatus.ATEND_CANC_ATRASO]: 'cancelledByClinic',
  [AttendanceStatus.ATEND_CANC_PACIENTE]: 'cancelled',
  [AttendanceStatus.ATEND_REAGEN]: 'cancelled',
};

/** How the wait has ended. Undefined while the patient still waits. */
export function waitEnd(entry: ScheduledQueueEntry, isScheduled: boolean): WaitEnd | undefined {
  const status = statusOf(entry);
  const isRated = entry.filaAtendimento?.npsRespondido === true;
  if (status === AttendanceStatus.ATEND_CONC) return isRated ? 'home' : 'rate';
  if (status === AttendanceStatus.CHAMADA_ENC) return isRated && isScheduled ? 'home' : 'rate';
  return cancellations[status ?? ''];
}
