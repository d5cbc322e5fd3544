import { useIsFocused } from '@react-navigation/native';
import { useEffect, useEffectEvent, useState } from 'react';
import { type Answer, resultOf } from '@/core/api/answer';
import { listFreeDays, listFreeTimes } from '@/core/api/scheduling';
import type { DayPeriods, Id } from '@/core/api/types';
import { usePatientAnswer } from '@/flows/loading/usePatientAnswer';
import { watchReturns } from '@/platform/returns';
import { useAppSelector } from '@/store';
import { selectScheduled } from '@/store/slices/scheduled';
import { periodsOf } from './dayPeriods';
import { bookableMonths, type Month } from './months';

export type Slot = { hour: string; period: string };

/** Treats a refusal like a lost connection: in both cases, the patient can retry or choose another month. */
const objectOf = <T>(answer: Answer<T>): T | undefined => resultOf(answer) ?? undefined;

/**
 * The choice of month, day and time. Loads the free days of the month and the free times of the day. If
 * `professionalId` is undefined, loads the times at which any professional is free.
 */
export function useFreeTimes(professionalId: Id | undefined) {
  const [months] = useState(() => bookableMonths());
  const [month, setMonth] = useState<Month>(months[0]);
  const [chosenDay, setChosenDay] = useState('');
  const [chosenSlot, setSlot] = useState<Slot & { day: string }>();
  const agenda = { professionalId };

  const days = usePatientAnswer<string[]>({
    name: `freeDays/${professionalId}/${month.year}/${month.month}`,
    isRemembered: false,
    async request(token) {
      const answer = await listFreeDays(agenda, month.year, month.month, token);
      return objectOf(answer)?.datasDisponiveis ?? (answer.kind === 'accepted' ? [] : undefined);
    },
  });
  // The platform lists its suggested day first. `DateCard` sorts the days by date.
  const day = days.value?.includes(chosenDay) ? chosenDay : (days.value?.[0] ?? '');

  const times = usePatientAnswer<DayPeriods>({
    name: `freeTimes/${professionalId}/${day}`,
    isEnabled: day !== '',
    isRemembered: false,
    request: async (token) => objectOf(await listFreeTimes(agenda, day, token)),
  });

  const periods = periodsOf(times.value ?? {});
  const isStillFree =
    chosenSlot?.day === day &&
    periods.some(({ label, times: hours }) => label === chosenSlot.period && hours.includes(chosenSlot.hour));
  const slot = isStillFree ? chosenSlot : undefined;

  const reload = useEffectEvent(() => {
    // Keeps the day on the screen, even if the patient has not chosen it and the platform now suggests another one.
    setChosenDay(day);
    days.reload();
    times.reload();
  });
  // Reloads after a refused booking, because somebody else may have taken the time.
  const isInFront = useIsFocused();
  const isRefused = useAppSelector((state) => selectScheduled(state).scheduleData.isRefused);
  useEffect(() => {
    if (isInFront && isRefused) reload();
  }, [isInFront, isRefused]);
  // Reloads when the phone wakes up or is online again, because free times may have passed.
  useEffect(() => watchReturns(() => reload()), []);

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
    /** Whether the last free time of this day was taken after the days were loaded. */
    isDayFull: times.step === 'loaded' && periods.length === 0,
    slot,
    chooseSlot: (next: Slot) => setSlot({ ...next, day }),
  };
}
