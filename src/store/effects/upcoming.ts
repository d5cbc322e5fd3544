import { TZDate } from '@date-fns/tz';
import { format } from 'date-fns/format';
import type { Appointment } from '@/core/api/types';

/** "25/03/2024 14:05" as "2024/03/25 14:05", which sorts as a text. */
const sortable = ({ dataAtendimentoFmt = '' }: Appointment) =>
  dataAtendimentoFmt.replace(/^(\d\d)\/(\d\d)\/(\d{4})/, '$3/$2/$1');

/**
 * Puts upcoming appointments in order and parts today's from the later ones. The day is the platform's,
 * whatever time zone the phone is in.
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
