import { confirmPresence, readAppointment } from '@/core/api/appointments';
import type { Id } from '@/core/api/types';
import { forPatient } from '@/flows/loading/forPatient';
import { tellFailure } from '@/flows/loading/tellFailure';

/** Tells the platform that the patient will be there. False: she has been told why not. */
export async function confirmAppointment(id: Id): Promise<boolean> {
  const answer = await forPatient((token) => confirmPresence(id, token));
  if (answer.kind !== 'accepted') tellFailure(answer);
  return answer.kind === 'accepted';
}

/** Whether the confirmation stands in the platform's record by now. */
export async function isConfirmed(id: Id): Promise<boolean> {
  const answer = await forPatient((token) => readAppointment({ idAtendimento: id }, token));
  if (answer.kind !== 'accepted') tellFailure(answer);
  return answer.kind === 'accepted' && answer.object?.flagConsultaConfirmada === true;
}
