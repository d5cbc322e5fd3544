// In this file, a day is a string like "2023-05-31" and a month is a string like "2023-05". Such strings can be compared
// with < and >.

const twoDigits = (number: number) => String(number).padStart(2, '0');

export const formatDay = (date: Date) =>
  `${date.getFullYear()}-${twoDigits(date.getMonth() + 1)}-${twoDigits(date.getDate())}`;

export const monthOf = (day: string) => day.slice(0, 7);

export function monthAfter(month: string, steps: number): string {
  const [year = 0, index = 0] = month.split('-').map(Number);
  return monthOf(formatDay(new Date(year, index - 1 + steps, 1)));
}

/** The days of a month. Undefined entries fill its first week, which begins on Sunday, up to the first day. */
export function daysOf(month: string): (string | undefined)[] {
  const [year = 0, index = 0] = month.split('-').map(Number);
  const first = new Date(year, index - 1, 1).getDay();
  const count = new Date(year, index, 0).getDate();
  return [
    ...Array.from({ length: first }, () => undefined),
    ...Array.from({ length: count }, (_, day) => `${month}-${twoDigits(day + 1)}`),
  ];
}

type Mark = 'only' | 'first' | 'last' | 'between';

/** How the calendar marks a day in the period between two days. One or both of them may not be chosen yet. */
export function markOf(day: string, from?: string, to?: string): Mark | undefined {
  if (!from || !to) return day === (from ?? to) ? 'only' : undefined;
  if (day < from || day > to) return undefined;
  if (from === to) return 'only';
  return day === from ? 'first' : day === to ? 'last' : 'between';
}
