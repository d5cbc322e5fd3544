import { store } from '@/store';
import { selectClinicToken, selectPatientId } from '@/store/slices/chosenClinic';

/** What became of a request for somebody who is no longer the patient in use: it concerns nobody here. */
export type Overtaken = { kind: 'overtaken' };

/** Asks with the session of the patient in use. Whoever has taken her place meanwhile gets none of her answers. */
export async function forPatient<Answer>(
  ask: (token: string) => Promise<Answer>,
): Promise<Answer | Overtaken> {
  const patientId = selectPatientId(store.getState());
  const answer = await ask(selectClinicToken(store.getState()));
  return selectPatientId(store.getState()) === patientId ? answer : { kind: 'overtaken' };
}
