import { useIsFocused } from '@react-navigation/native';
import { useEffect, useEffectEvent, useState } from 'react';
import { listUpcomingAppointments } from '@/core/api/appointments';
import type { Appointment } from '@/core/api/types';
import { usePatientAnswer } from '@/flows/loading/usePatientAnswer';
import { watchReturns } from '@/platform/returns';
import { stillToCome } from './stillToCome';
import { useQueuedToday } from './useQueuedToday';

/** A lost answer must not cost her the day's appointment, and nothing on the home says that it is missing. */
const nextTry = 15_000;

export type Today = ReturnType<typeof useTodaysAppointments>;

/** Today's appointments, as long as the queue of the day knows them as well. */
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
  // What an earlier visit has left may have begun since, and an app that is left open sees another day.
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
