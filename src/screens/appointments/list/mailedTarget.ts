import type { Appointment } from '@/core/api/types';

export type MailedLink = { id: string; index: number; isConfirmSchedule: boolean };

export type Target =
  | { kind: 'rating'; appointment: Appointment }
  | { kind: 'presence'; appointment: Appointment }
  | { kind: 'cancellation'; appointment: Appointment };

/** The target of a link from an e-mail: the rating of a finished appointment, or the details of an upcoming one. */
export function mailedTarget(
  { id, index, isConfirmSchedule }: MailedLink,
  lists: { upcoming: Appointment[]; completed: Appointment[] },
): Target | undefined {
  const isFinished = index === 1;
  const list = isFinished ? lists.completed : lists.upcoming;
  const appointment = list.find(({ idAtendimento }) => String(idAtendimento) === id);
  if (!appointment) return undefined;
  return { kind: isFinished ? 'rating' : isConfirmSchedule ? 'presence' : 'cancellation', appointment };
}
