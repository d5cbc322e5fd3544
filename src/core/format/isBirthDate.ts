import { isValid } from 'date-fns/isValid';
import { parse } from 'date-fns/parse';
import { startOfToday } from 'date-fns/startOfToday';

/** "dd/MM/yyyy", a day that there was. A newborn's is today: `orToday` lets it pass. */
export function isBirthDate(text: string, { orToday = false } = {}): boolean {
  const date = parse(text, 'dd/MM/yyyy', new Date());
  if (!/^\d{2}\/\d{2}\/\d{4}$/.test(text) || !isValid(date)) return false;
  return orToday ? date <= startOfToday() : date < startOfToday();
}
