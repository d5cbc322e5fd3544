import type { Moment } from './types';

/** The day that is `days` after today in Brasília, at the given hour. */
export function momentIn(days: number, hour: number, minute = 0): Moment {
  const [year = 0, month = 0, day = 0] = brasiliaNow();
  const date = new Date(Date.UTC(year, month - 1, day + days));
  return [date.getUTCFullYear(), date.getUTCMonth() + 1, date.getUTCDate(), hour, minute];
}

export function brasiliaNow(): Moment {
  const text = new Date().toLocaleString('sv-SE', { timeZone: 'America/Sao_Paulo' });
  return (text.match(/\d+/g) ?? []).slice(0, 5).map(Number) as Moment;
}

/** "dd/MM/yyyy HH:mm" */
export function formatMoment([year, month, day, hour, minute]: Moment): string {
  const two = (part: number) => String(part).padStart(2, '0');
  return `${two(day)}/${two(month)}/${year} ${two(hour)}:${two(minute)}`;
}

export const isToday = (moment: Moment): boolean =>
  String(moment.slice(0, 3)) === String(brasiliaNow().slice(0, 3));
