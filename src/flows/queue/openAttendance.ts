import type { ScheduledQueueEntry } from '@/core/api/types';
import { AttendanceStatus } from '@/core/codes/attendance';
import type { RootState } from '@/store';
import { selectImmediateQueue } from '@/store/slices/firebaseImediateAppointments';
import { selectScheduledQueue } from '@/store/slices/firebaseScheduleAppointments';
import { immediateEntryOf, isOver } from './queueEntry';

const { ATENDI_INI, CHAMADA_INI, CHAMADA_REINI } = AttendanceStatus;
const openStatuses: string[] = [ATENDI_INI, CHAMADA_INI, CHAMADA_REINI];

const isOpen = (entry: ScheduledQueueEntry) =>
  !isOver(entry) &&
  [entry.chamada?.statusFila, entry.filaAtendimento?.status].some((status = '') =>
    openStatuses.includes(status),
  );

/** Whether a professional is about to see the patient, or is already waiting for them. */
export function selectHasOpenAttendance(state: RootState): boolean {
  const booked = (selectScheduledQueue(state) ?? []).map(([, entry]) => entry);
  return [immediateEntryOf(selectImmediateQueue(state)), ...booked].some(isOpen);
}
