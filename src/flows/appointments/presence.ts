import { confirmPresence } from '@/core/api/appointments';
import type { Id } from '@/core/api/types';
import { forPatient } from '@/flows/loading/forPatient';
import { tellFailure } from '@/flows/loading/tellFailure';

/**
 * Confirms to the platform that the patient will attend. Resolves to false if that fails, after showing the reason.
 * Above another screen, the reason would seem to be about that one, so it is not shown there.
 */
export async function confirmAppointment(id: Id, navigation: { isFocused(): boolean }): Promise<boolean> {
  const answer = await forPatient((token) => confirmPresence(id, token));
  if (answer.kind !== 'accepted' && navigation.isFocused()) tellFailure(answer);
  return answer.kind === 'accepted';
}
