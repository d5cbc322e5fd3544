import { isValid } from 'date-fns/isValid';
import { parse } from 'date-fns/parse';
import { startOfToday } from 'date-fns/startOfToday';

/** Whether a text is a past date, as "dd/MM/yyyy". `orToday` also accepts today, for newborns. */
export function isBirthDate(text: string, { orToday = false } = {}): boolean {
  const date = parse(text, 'dd/MM/yyyy', new Date());
  if (!/^\d{2}\/\d{2}\/\d{4}$/.test(text) || !isValid(date)) return false;
  return orToday ? date <= startOfToday() : date < startOfToday();
}
