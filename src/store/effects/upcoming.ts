import { TZDate } from '@date-fns/tz';
import { format } from 'date-fns/format';
import type { Appointment } from '@/core/api/types';

/** Changes "25/03/2024 14:05" to "2024/03/25 14:05", which can be sorted as a text. */
const sortable = ({ dataAtendimentoFmt = '' }: Appointment) =>
  dataAtendimentoFmt.replace(/^(\d\d)\/(\d\d)\/(\d{4})/, '$3/$2/$1');

/**
 * Sorts upcoming appointments, and separates today's from later ones. "Today" is the platform's date, in
 * every time zone.
 */
export function arrangeUpcoming(list: Appointment[], now: number) {
  const today = format(new TZDate(now, 'America/Belem'), 'dd/MM/yyyy');
  const isToday = ({ dataAtendimentoFmt }: Appointment) => Boolean(dataAtendimentoFmt?.startsWith(today));
  const appointments = [...list].sort((one, other) => {
    const [first, second] = [sortable(one), sortable(other)];
    return first === second ? 0 : first < second ? -1 : 1;
  });
  return {
    appointments,
    today: appointments.filter(isToday),
    next: appointments.filter((appointment) => !isToday(appointment)),
  };
}
