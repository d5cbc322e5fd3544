import type { DayPeriods } from '@/core/api/types';

// The platform's words in every language: a booking carries them.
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
