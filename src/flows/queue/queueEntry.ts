import type { ImmediateQueueList, ScheduledQueueEntry } from '@/core/api/types';
import { AttendanceStatus } from '@/core/codes/attendance';

const lastStatuses: string[] = [AttendanceStatus.CHAMADA_ENC, AttendanceStatus.ATEND_CONC];
const callStatuses: string[] = [
  AttendanceStatus.CHAMADA_INI,
  AttendanceStatus.CHAMADA_REINI,
  AttendanceStatus.CHAMADA_ATIVA,
];

/** The database may hold a number in the place of a status. */
const isLast = (status = '') =>
  lastStatuses.includes(status) || String(status).startsWith('ATENDIMENTO_CANCELADO');

/** The immediate node has the form of one booked attendance. */
export function immediateEntryOf(list: ImmediateQueueList | null): ScheduledQueueEntry {
  const entry: ScheduledQueueEntry = Object.fromEntries(list ?? []);
  return isFormerCall(entry) ? { filaAtendimento: entry.filaAtendimento } : entry;
}

/** She has come back into the queue, and the call is the one that she was in before. */
function isFormerCall({ chamada, filaAtendimento }: ScheduledQueueEntry) {
  if (!isLast(chamada?.statusFila)) return false;
  const [own, called] = [filaAtendimento?.idAtendimento, chamada?.idAtendimento];
  const isOfAnother = own !== undefined && called !== undefined && String(own) !== String(called);
  const { AGUARDANDO_ATEND: waiting, ATENDI_INI: taken } = AttendanceStatus;
  return filaAtendimento?.status === waiting || (filaAtendimento?.status === taken && isOfAnother);
}

/** Whether the professional is in the call and waits for the patient. */
export const isCallStatus = (status = '') => callStatuses.includes(status);

/** Whether nothing more will come of an attendance. Either of its records may be the first to tell. */
export const isOver = ({ chamada, filaAtendimento }: ScheduledQueueEntry) =>
  isLast(chamada?.statusFila) || isLast(filaAtendimento?.status);

/** How far an attendance is. Its two records follow each other, and the one that is further on tells. */
export function statusOf({ chamada, filaAtendimento }: ScheduledQueueEntry): string | undefined {
  const [place, call] = [filaAtendimento?.status, chamada?.statusFila];
  if (isLast(place)) return place;
  return isLast(call) || isCallStatus(call) ? call : (place ?? call);
}
