import type { QueueEntry } from '@/core/api/types';
import { AttendanceStatus } from '@/core/codes/attendance';

/**
 * The notices above a waiting room, one at a time. `ready`: the professional is in the call. `token`: the call needs
 * a token. `accepted`: a professional has accepted the patient. `late`, `longWait`, `soon`: why the patient still
 * waits. `cancelledByClinic`: the professional or the platform has cancelled the consultation.
 */
export type RoomNotice = 'cancelledByClinic' | 'ready' | 'token' | 'accepted' | 'late' | 'longWait' | 'soon';

/** In minutes. If the wait is this long or longer, a notice says so. */
const longWait = 15;

/** The notice for a new status of the queue. `isFirst`: whether it is the first status since the screen opened. */
export function noticeFor(
  status: string | undefined,
  { tempoEstimado = 0, tempoMinimoEspera, tempoMaximoEspera }: QueueEntry,
  isFirst: boolean,
): RoomNotice | undefined {
  if (status === AttendanceStatus.ATENDI_INI) return 'accepted';
  if (status !== AttendanceStatus.AGUARDANDO_ATEND) return undefined;
  if (tempoEstimado === -1) return 'late';
  const isKnown = tempoMinimoEspera !== undefined && tempoMaximoEspera !== undefined;
  return isFirst && isKnown && tempoEstimado >= longWait ? 'longWait' : undefined;
}

/** Whether the professional of an appointment is late, and was notified that the patient waits. */
export const isProfessionalLate = (status: string | undefined, { statusAgendamento }: QueueEntry) =>
  status === AttendanceStatus.ATENDI_INI && statusAgendamento === 'ATRASADO_MEDICO_NOTIFICADO';
