import { confirmPresence, readAppointment } from '@/core/api/appointments';
import type { Id } from '@/core/api/types';
import { forPatient } from '@/flows/loading/forPatient';
import { tellFailure } from '@/flows/loading/tellFailure';

/** Confirms to the platform that the patient will attend. If that fails, shows the reason and resolves to false. */
export async function confirmAppointment(id: Id): Promise<boolean> {
  const answer = await forPatient((token) => confirmPresence(id, token));
  if (answer.kind !== 'accepted') tellFailure(answer);
  return answer.kind === 'accepted';
}

/**
 * Whether the platform has recorded the patient's confirmation. If it can't be asked, shows the reason and
 * resolves to false.
 */
export async function isConfirmed(id: Id): Promise<boolean> {
  const answer = await forPatient((token) => readAppointment({ idAtendimento: id }, token));
  if (answer.kind !== 'accepted') tellFailure(answer);
  return answer.kind === 'accepted' && answer.object?.flagConsultaConfirmada === true;
}
