import { useIsLate } from 'kairu-app-components/shared';
import { useMemo, useState } from 'react';
import type { ScheduledQueueEntry } from '@/core/api/types';
import { useAppSelector } from '@/store';
import { selectAcceptedQueue } from '@/store/slices/acceptedEntry';
import { selectImmediateQueue } from '@/store/slices/firebaseImediateAppointments';
import { selectScheduledQueue } from '@/store/slices/firebaseScheduleAppointments';
import { immediateEntryOf } from './queueEntry';
import { useIsRealtimeLost } from './useIsRealtimeLost';

/** How long (ms) the platform may take to write a new attendance to the database. */
const writingTime = 60_000;

type WaitedEntry = {
  /** The attendance. Its last known state stays after the platform has removed it. */
  entry: ScheduledQueueEntry;
  /** Whether the platform has removed the attendance, or has never written it to the database. */
  isGone: boolean;
  /** Whether the database has been unreachable for a while. */
  isOffline: boolean;
};

/**
 * The attendance that the patient is waiting for: the appointment with this id, or else the place in the
 * immediate queue.
 */
export function useWaitedEntry(attendanceId?: string): WaitedEntry {
  const immediate = useAppSelector(selectImmediateQueue);
  const scheduled = useAppSelector(selectScheduledQueue);
  const accepted = useAppSelector(selectAcceptedQueue);
  const current = useMemo(() => {
    if (attendanceId !== undefined) return scheduled?.find(([id]) => id === attendanceId)?.[1];
    return immediate ? immediateEntryOf(immediate) : undefined;
  }, [attendanceId, immediate, scheduled]);

  const [last, setLast] = useState(current);
  if (current && current !== last) setLast(current);

  const isOffline = useIsRealtimeLost();
  const hasNeverAppeared = useIsLate(last === undefined && !isOffline, writingTime);
  return {
    entry: current ?? last ?? (attendanceId === undefined ? immediateEntryOf(accepted) : emptyEntry),
    isGone: !current && (last !== undefined || hasNeverAppeared),
    isOffline,
  };
}

const emptyEntry: ScheduledQueueEntry = {};
