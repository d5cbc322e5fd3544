import { format } from 'date-fns/format';
import { isSameDay } from 'date-fns/isSameDay';
import { isToday } from 'date-fns/isToday';
import { isYesterday } from 'date-fns/isYesterday';
import { ptBR } from 'date-fns/locale/pt-BR';
import { t } from '@/core/i18n';
import type { ChatMessage } from './types';

const dateOf = ({ timetoken }: ChatMessage) => new Date(Number(timetoken.slice(0, -4)));

export const timeLabel = (message: ChatMessage) => format(dateOf(message), 'HH:mm');

/** The day, above the first message of each; undefined for all others. */
export function dayLabel(message: ChatMessage, before?: ChatMessage): string | undefined {
  const date = dateOf(message);
  if (before && isSameDay(date, dateOf(before))) return undefined;
  if (isToday(date)) return t('screens:chat.messageItem.today');
  if (isYesterday(date)) return t('screens:chat.messageItem.yesterday');
  const of = t('screens:chat.messageItem.of');
  // The names of the months are Portuguese in every language, as the professionals write them.
  const [day, month, year] = ['dd', 'MMMM', 'yyyy'].map((part) => format(date, part, { locale: ptBR }));
  return `${day} ${of} ${month} ${of} ${year}`;
}
