import { useIsFocused } from '@react-navigation/native';
import { useEffect, useEffectEvent, useState } from 'react';
import { listUpcomingAppointments } from '@/core/api/appointments';
import type { Appointment } from '@/core/api/types';
import { usePatientAnswer } from '@/flows/loading/usePatientAnswer';
import { watchReturns } from '@/platform/returns';
import { remainingToday } from './remainingToday';
import { useQueuedToday } from './useQueuedToday';

/**
 * Delay (ms) before a failed request is retried. Without the retry, today's appointment would be missing from the
 * home screen without any message.
 */
const retryDelay = 15_000;

export type Today = ReturnType<typeof useTodaysAppointments>;

/** Today's appointments that are also in today's queue. */
export function useTodaysAppointments() {
  const isInFront = useIsFocused();
  const today = usePatientAnswer<Appointment[]>({
    name: 'todaysAppointments',
    isEnabled: isInFront,
    async request(token, before) {
      const answer = await listUpcomingAppointments(token);
      if (answer.kind !== 'accepted' || !Array.isArray(answer.object)) return before;
      return remainingToday(answer.object, Date.now());
    },
  });
  // Time of the last check. Stored appointments may have begun since, and the app may stay open until the next day.
  const [checkedAt, setCheckedAt] = useState(Date.now);
  const checkAgain = useEffectEvent(() => {
    setCheckedAt(Date.now());
    today.reload();
  });
  useEffect(() => {
    if (!isInFront) return;
    setCheckedAt(Date.now());
    return watchReturns(() => checkAgain());
  }, [isInFront]);
  const hasFailed = isInFront && today.step === 'unreachable';
  useEffect(() => {
    if (!hasFailed) return;
    const timer = setTimeout(() => checkAgain(), retryDelay);
    return () => clearTimeout(timer);
  }, [hasFailed]);
  const upcoming = remainingToday(today.value ?? [], checkedAt);
  const queued = useQueuedToday(isInFront && upcoming.length > 0);
  return {
    appointments: upcoming.filter(({ idAtendimento }) => queued?.has(String(idAtendimento))),
    isKnown: today.step !== 'loading' && (upcoming.length === 0 || queued !== undefined),
    refresh: today.reload,
  };
}
