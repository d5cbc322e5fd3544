import { isValid } from 'date-fns/isValid';
import { parse } from 'date-fns/parse';

/** Whether a text is a date until today, as "dd/MM/yyyy". */
export function isExamDate(text: string, now = new Date()) {
  const date = parse(text, 'dd/MM/yyyy', now);
  return text.length === 10 && isValid(date) && date <= now;
}
