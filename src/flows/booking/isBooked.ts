import type { Answer } from '@/core/api/answer';
import { listUpcomingAppointments } from '@/core/api/appointments';
import type { Appointment, Id } from '@/core/api/types';

/** `moment` as "DD/MM/YYYY HH:mm". Without a professional anybody of the type will do. */
type BookedTime = { moment: string; professionalId?: Id; professionalTypeId?: string };

/** She has waited for the lost answer already. */
const timeLimit = 10_000;

/** Whether the patient has this appointment. Undefined: nobody knows. */
export async function isBooked(
  { moment, professionalId, professionalTypeId }: BookedTime,
  token: string,
): Promise<boolean | undefined> {
  const answer = await listUpcomingAppointments(token, timeLimit);
  if (answer.kind !== 'accepted') return undefined;
  const list = Array.isArray(answer.object) ? answer.object : [];
  const isTheirs = ({ idProfissional, tipoProfissional }: Appointment) =>
    professionalId ? mayBe(professionalId, idProfissional) : mayBe(professionalTypeId, tipoProfissional?.id);
  return list.some((booked) => booked?.dataAtendimentoFmt === moment && isTheirs(booked));
}

/** What the platform does not tell speaks against nothing. */
const mayBe = (wanted?: Id, found?: Id | null) => !wanted || !found || String(wanted) === String(found);

/** A lost answer was a yes where the appointment stands there all the same. */
export async function orBooked<T>(answer: Answer<T>, time: BookedTime, token: string): Promise<Answer<T>> {
  if (answer.kind !== 'unanswered' || !(await isBooked(time, token))) return answer;
  return { kind: 'accepted', httpStatus: 200, object: null };
}
