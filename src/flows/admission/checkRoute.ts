import { checkAdmission } from '@/core/api/calls';
import type { Id } from '@/core/api/types';
import { store } from '@/store';
import { selectClinicToken } from '@/store/slices/chosenClinic';
import { selectClinicData } from '@/store/slices/clinicConfig';

/** `unreachable`: the platform has not answered, so the patient may retry. */
type RouteCheck = 'open' | 'needsToken' | 'unreachable';

/** Whether the patient may join the call at once. Some clinics first require a token from the insurer. */
export async function checkRoute(attendanceId: Id = ''): Promise<RouteCheck> {
  const state = store.getState();
  if (!selectClinicData(state)?.flagLiberarChamadaPorTokenAutorizacaoExterno) return 'open';
  const answer = await checkAdmission(attendanceId, selectClinicToken(state));
  if (answer.kind === 'admitted') return 'open';
  return answer.kind === 'needsToken' ? 'needsToken' : 'unreachable';
}
