import { AttendanceStatus } from '@/core/codes/attendance';
import type { RootState } from '@/store';
import { selectQueue } from '@/store/slices/acceptedEntry';
import { selectScheduledQueue } from '@/store/slices/firebaseScheduleAppointments';
import { immediateEntryOf, isCallStatus, isOver, statusOf } from './queueEntry';

/** Whether the patient waits for a professional now. An appointment counts from when it has begun. */
export function selectIsWaiting(state: RootState): boolean {
  const queue = immediateEntryOf(selectQueue(state));
  if (statusOf(queue) !== undefined && !isOver(queue)) return true;
  return (selectScheduledQueue(state) ?? []).some(([, entry]) => {
    const status = statusOf(entry);
    return status === AttendanceStatus.ATENDI_INI || isCallStatus(status);
  });
}
