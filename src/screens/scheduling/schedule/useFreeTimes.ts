import { useIsFocused } from '@react-navigation/native';
import { useEffect, useEffectEvent, useState } from 'react';
import { type Answer, resultOf } from '@/core/api/answer';
import { listFreeDays, listFreeTimes } from '@/core/api/scheduling';
import type { DayPeriods, Id } from '@/core/api/types';
import { usePatientAnswer } from '@/flows/loading/usePatientAnswer';
import { useAppSelector } from '@/store';
import { selectScheduled } from '@/store/slices/scheduled';
import { periodsOf } from './dayPeriods';
import { bookableMonths, type Month } from './months';

export type Slot = { hour: string; period: string };

/** A refusal is told like a lost connection: she can try again, or choose another month. */
const accepted = <T>(answer: Answer<T>): T | undefined => resultOf(answer) ?? undefined;

/** Month, day and time, each loaded for what was chosen before it. Without a professional anybody will do. */
export function useFreeTimes(professionalId: Id | undefined) {
  const [months] = useState(() => bookableMonths());
  const [month, setMonth] = useState<Month>(months[0]);
  const [chosenDay, setChosenDay] = useState('');
  const [chosenSlot, setSlot] = useState<Slot & { day: string }>();
  const agenda = { professionalId };

  const days = usePatientAnswer<string[]>({
    name: `freeDays/${professionalId}/${month.year}/${month.month}`,
    isRemembered: false,
    async ask(token) {
      const answer = await listFreeDays(agenda, month.year, month.month, token);
      return accepted(answer)?.datasDisponiveis ?? (answer.kind === 'accepted' ? [] : undefined);
    },
  });
  // The platform names the day that it proposes first; the strip is in the order of the calendar.
  const day = days.value?.includes(chosenDay) ? chosenDay : (days.value?.[0] ?? '');

  const times = usePatientAnswer<DayPeriods>({
    name: `freeTimes/${professionalId}/${day}`,
    isAsked: day !== '',
    isRemembered: false,
    ask: async (token) => accepted(await listFreeTimes(agenda, day, token)),
  });

  const periods = periodsOf(times.value ?? {});
  const isStillFree =
    chosenSlot?.day === day &&
    periods.some(({ label, times: hours }) => label === chosenSlot.period && hours.includes(chosenSlot.hour));
  const slot = isStillFree ? chosenSlot : undefined;

  // Whoever comes back from a booking that was refused sees what is free now.
  const isInFront = useIsFocused();
  const isRefused = useAppSelector((state) => selectScheduled(state).scheduleData.isRefused);
  const askAnew = useEffectEvent(() => {
    days.ask();
    times.ask();
  });
  useEffect(() => {
    if (isInFront && isRefused) askAnew();
  }, [isInFront, isRefused]);

  return {
    months,
    month,
    chooseMonth(value: string | null) {
      setMonth(months.find((entry) => entry.value === value) ?? months[0]);
      setChosenDay('');
      setSlot(undefined);
    },
    days,
    day,
    chooseDay(next: string) {
      if (next === day) return;
      setChosenDay(next);
      setSlot(undefined);
    },
    times,
    /** Its last time was taken since the days were listed. */
    isDayFull: times.step === 'here' && periods.length === 0,
    slot,
    chooseSlot: (next: Slot) => setSlot({ ...next, day }),
  };
}
