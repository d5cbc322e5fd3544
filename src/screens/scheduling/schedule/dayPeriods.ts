import type { DayPeriods } from '@/core/api/types';

// A booking carries these names in every language.
const labels: Record<string, string> = {
  MADRUGADA: 'Madrugada',
  MANHA: 'Manhã',
  TARDE: 'Tarde',
  NOITE: 'Noite',
};

/** The times of day that have free times, from the night to the evening. */
export const periodsOf = (periods: DayPeriods) =>
  Object.entries(labels).flatMap(([code, label]) => {
    const times = periods[code];
    return times?.length ? [{ label, times }] : [];
  });
