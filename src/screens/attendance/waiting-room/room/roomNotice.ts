import type { QueueEntry } from '@/core/api/types';
import { AttendanceStatus } from '@/core/codes/attendance';

/**
 * What a room lays over itself, one at a time. `ready`: the professional is in the call. `accepted`: one has taken the
 * patient. `late`, `longWait`, `soon`: why she still waits. `refused`: nobody will see her.
 */
export type RoomNotice = 'refused' | 'ready' | 'token' | 'accepted' | 'late' | 'longWait' | 'soon';

/** In minutes: from then on the patient is told how long it will take. */
const longWait = 15;

/** What a new status of the queue has to tell. */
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

/** Whether the professional of a booked consultation runs late, and has been told that the patient waits. */
export const isProfessionalLate = (status: string | undefined, { statusAgendamento }: QueueEntry) =>
  status === AttendanceStatus.ATENDI_INI && statusAgendamento === 'ATRASADO_MEDICO_NOTIFICADO';
