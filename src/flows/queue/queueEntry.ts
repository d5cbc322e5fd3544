import type { ImmediateQueueList, ScheduledQueueEntry } from '@/core/api/types';
import { AttendanceStatus } from '@/core/codes/attendance';

/** The immediate node has the form of one booked attendance. */
export const immediateEntryOf = (list: ImmediateQueueList | null): ScheduledQueueEntry =>
  Object.fromEntries(list ?? []);

const lastStatuses: string[] = [AttendanceStatus.CHAMADA_ENC, AttendanceStatus.ATEND_CONC];

const isLast = (status = '') => lastStatuses.includes(status) || status.startsWith('ATENDIMENTO_CANCELADO');

/** Whether nothing more will come of an attendance. Either of its records may be the first to tell. */
export const isOver = ({ chamada, filaAtendimento }: ScheduledQueueEntry) =>
  isLast(chamada?.statusFila) || isLast(filaAtendimento?.status);
