import type { Id, ScheduledQueueEntry } from '@/core/api/types';
import type { RootState } from '@/store';
import { selectImmediateQueue } from '@/store/slices/firebaseImediateAppointments';
import { selectScheduledQueue } from '@/store/slices/firebaseScheduleAppointments';
import { immediateEntryOf } from './queueEntry';

/** The latest record of an attendance that the realtime database has sent, from the queue or the appointments. */
export function recordOf(attendanceId: Id | undefined, state: RootState) {
  const isThis = (id?: Id) => id !== undefined && String(id) === String(attendanceId);
  const names = ({ chamada, filaAtendimento }: ScheduledQueueEntry) =>
    isThis(chamada?.idAtendimento) || isThis(filaAtendimento?.idAtendimento);

  const booked = selectScheduledQueue(state)?.find(([id, entry]) => isThis(id) || names(entry))?.[1];
  const waiting = immediateEntryOf(selectImmediateQueue(state));
  return { entry: booked ?? (names(waiting) ? waiting : undefined), isSchedule: booked !== undefined };
}
