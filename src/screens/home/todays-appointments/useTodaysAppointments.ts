import { useIsFocused } from '@react-navigation/native';
import { useEffect, useEffectEvent, useState } from 'react';
import { listUpcomingAppointments } from '@/core/api/appointments';
import type { Appointment } from '@/core/api/types';
import { usePatientAnswer } from '@/flows/loading/usePatientAnswer';
import { watchReturns } from '@/platform/returns';
import { stillToCome } from './stillToCome';
import { useQueuedToday } from './useQueuedToday';

/**
 * Delay (ms) before a failed request is retried. Without the retry, today's appointment would be missing from the
 * home screen without any message.
 */
const nextTry = 15_000;

export type Today = ReturnType<typeof useTodaysAppointments>;

/** Today's appointments that are also in today's queue. */
export function useTodaysAppointments() {
  const isInFront = useIsFocused();
  const today = usePatientAnswer<Appointment[]>({
    name: 'todaysAppointments',
    isAsked: isInFront,
    async ask(token, before) {
      const answer = await listUpcomingAppointments(token);
      if (answer.kind !== 'accepted' || !Array.isArray(answer.object)) return before;
      return stillToCome(answer.object, Date.now());
    },
  });
  // Time of the last check. Stored appointments may have begun since, and the app may stay open until the next day.
  const [lookedAt, setLookedAt] = useState(Date.now);
  const lookAgain = useEffectEvent(() => {
    setLookedAt(Date.now());
    today.ask();
  });
  useEffect(() => {
    if (!isInFront) return;
    setLookedAt(Date.now());
    return watchReturns(() => lookAgain());
  }, [isInFront]);
  const isLost = isInFront && today.step === 'unreachable';
  useEffect(() => {
    if (!isLost) return;
    const timer = setTimeout(() => lookAgain(), nextTry);
    return () => clearTimeout(timer);
  }, [isLost]);
  const coming = stillToCome(today.value ?? [], lookedAt);
  const queued = useQueuedToday(isInFront && coming.length > 0);
  return {
    appointments: coming.filter(({ idAtendimento }) => queued?.has(String(idAtendimento))),
    isKnown: today.step !== 'asking' && (coming.length === 0 || queued !== undefined),
    refresh: today.ask,
  };
}
