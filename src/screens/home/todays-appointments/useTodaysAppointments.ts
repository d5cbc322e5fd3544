import { useIsFocused } from '@react-navigation/native';
import { useEffect, useEffectEvent, useRef, useState } from 'react';
import { listUpcomingAppointments } from '@/core/api/appointments';
import type { Appointment } from '@/core/api/types';
import { usePatientAnswer } from '@/flows/loading/usePatientAnswer';
import { useClockDelay } from '@/platform/realtime/platformTime';
import { watchReturns } from '@/platform/returns';
import { remainingToday } from './remainingToday';
import { useQueuedToday } from './useQueuedToday';

/**
 * Delays (ms) before a failed request is retried. The last one repeats. Until a retry succeeds, today's appointment is
 * missing from the home screen without any message.
 */
const retryDelays = [2000, 5000, 15_000];

export type Today = ReturnType<typeof useTodaysAppointments>;

/** Today's appointments that are also in today's queue. */
export function useTodaysAppointments() {
  const isInFront = useIsFocused();
  const clockDelay = useClockDelay();
  // The device's time of the last request. Appointments may begin while the home screen is open, and the app may stay
  // open until the next day.
  const [checkedAt, setCheckedAt] = useState(Date.now);
  const answer = usePatientAnswer<Appointment[]>({
    name: 'upcomingAppointments',
    isEnabled: isInFront,
    async request(token, before) {
      setCheckedAt(Date.now());
      const answer = await listUpcomingAppointments(token);
      return answer.kind === 'accepted' && Array.isArray(answer.object) ? answer.object : before;
    },
  });
  const reload = useEffectEvent(answer.reload);
  useEffect(() => {
    if (isInFront) return watchReturns(() => reload());
  }, [isInFront]);
  const hasFailed = isInFront && answer.step === 'unreachable';
  const retries = useRef(0);
  useEffect(() => {
    if (!hasFailed) return;
    const timer = setTimeout(() => reload(), retryDelays[retries.current] ?? retryDelays.at(-1));
    retries.current += 1;
    return () => clearTimeout(timer);
  }, [hasFailed]);
  const upcoming = remainingToday(answer.value ?? [], checkedAt + clockDelay);
  const queued = useQueuedToday(isInFront && upcoming.length > 0);
  return {
    appointments: upcoming.filter(({ idAtendimento }) => queued?.has(String(idAtendimento))),
    isKnown: answer.step !== 'loading' && (upcoming.length === 0 || queued !== undefined),
    refresh: answer.reload,
  };
}
