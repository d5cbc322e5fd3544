import { useIsFocused } from '@react-navigation/native';
import { useState } from 'react';
import { listUpcomingAppointments } from '@/core/api/appointments';
import type { Appointment } from '@/core/api/types';
import { usePatientAnswer } from '@/flows/loading/usePatientAnswer';
import { useAppSelector } from '@/store';
import { selectScheduledQueue } from '@/store/slices/firebaseScheduleAppointments';
import { stillToCome } from './stillToCome';

/** Today's appointments, as long as the queue of the day knows them as well. */
export function useTodaysAppointments() {
  const isInFront = useIsFocused();
  const queue = useAppSelector(selectScheduledQueue);
  const today = usePatientAnswer<Appointment[]>({
    name: 'todaysAppointments',
    isAsked: isInFront,
    async ask(token, before) {
      const answer = await listUpcomingAppointments(token);
      if (answer.kind !== 'accepted' || !Array.isArray(answer.object)) return before;
      return stillToCome(answer.object, Date.now());
    },
  });
  // What an earlier visit has left may have begun since.
  const [openedAt] = useState(Date.now);
  const known = new Set(queue?.map(([id]) => id));
  const appointments = stillToCome(today.value ?? [], openedAt).filter(({ idAtendimento }) =>
    known.has(String(idAtendimento)),
  );
  return { appointments, refresh: today.ask };
}
