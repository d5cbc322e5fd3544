import type { DayPeriods } from '@/core/api/types';

// The platform's codes for the parts of the day, and the names that it expects in a booking. The names are Portuguese
// in every language of the app.
const labels: Record<string, string> = {
  MADRUGADA: 'Madrugada',
  MANHA: 'Manhã',
  TARDE: 'Tarde',
  NOITE: 'Noite',
};

/** The parts of the day that have free times, in the order of the day. */
export const periodsOf = (periods: DayPeriods) =>
  Object.entries(labels).flatMap(([code, label]) => {
    // Each time once: the platform may repeat a time at which several professionals are free. Bookings need "HH:mm".
    const times = new Set(periods[code]?.map((time) => time.split(':', 2).join(':')));
    return times.size > 0 ? [{ label, times: [...times] }] : [];
  });
