import { format } from 'date-fns/format';
import { isSameDay } from 'date-fns/isSameDay';
import { isToday } from 'date-fns/isToday';
import { isYesterday } from 'date-fns/isYesterday';
import { longDate } from '@/core/format/appointmentTime';
import { t } from '@/core/i18n';
import type { ChatMessage } from './types';

const dateOf = ({ timetoken }: ChatMessage) => new Date(Number(timetoken.slice(0, -4)));

export const timeLabel = (message: ChatMessage) => format(dateOf(message), 'HH:mm');

/** The date to show above the first message of each day. Undefined for the other messages. */
export function dayLabel(message: ChatMessage, before?: ChatMessage): string | undefined {
  const date = dateOf(message);
  if (before && isSameDay(date, dateOf(before))) return undefined;
  if (isToday(date)) return t('screens:chat.messageItem.today');
  if (isYesterday(date)) return t('screens:chat.messageItem.yesterday');
  return longDate(date);
}
