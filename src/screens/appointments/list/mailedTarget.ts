import type { Appointment } from '@/core/api/types';

export type Mailed = { id: string; index: number; isConfirmSchedule: boolean };

export type Target =
  | { kind: 'rating'; appointment: Appointment }
  | { kind: 'presence'; appointment: Appointment }
  | { kind: 'cancellation'; appointment: Appointment };

/** What a mailed link leads to: the rating of a finished appointment, or the details of one that is to come. */
export function mailedTarget(
  { id, index, isConfirmSchedule }: Mailed,
  lists: { upcoming: Appointment[]; completed: Appointment[] },
): Target | undefined {
  const isFinished = index === 1;
  const list = isFinished ? lists.completed : lists.upcoming;
  const appointment = list.find(({ idAtendimento }) => String(idAtendimento) === id);
  if (!appointment) return undefined;
  return { kind: isFinished ? 'rating' : isConfirmSchedule ? 'presence' : 'cancellation', appointment };
}
