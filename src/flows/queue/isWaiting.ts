import type { ImmediateQueueList, ScheduledQueueList } from '@/core/api/types';
import { AttendanceStatus } from '@/core/codes/attendance';
import type { RootState } from '@/store';
import { selectQueue } from '@/store/slices/acceptedEntry';
import { selectScheduledQueue } from '@/store/slices/firebaseScheduleAppointments';
import { immediateEntryOf, isCallStatus, isOver, statusOf } from './queueEntry';

/** Whether the patient is waiting for a professional now. An appointment counts only after it has begun. */
export function isWaiting(
  immediate: ImmediateQueueList | null,
  scheduled: ScheduledQueueList | null,
): boolean {
  const queue = immediateEntryOf(immediate);
  if (statusOf(queue) !== undefined && !isOver(queue)) return true;
  return (scheduled ?? []).some(([, entry]) => {
    const status = statusOf(entry);
    return status === AttendanceStatus.ATENDI_INI || isCallStatus(status);
  });
}

export const selectIsWaiting = (state: RootState) =>
  isWaiting(selectQueue(state), selectScheduledQueue(state));
