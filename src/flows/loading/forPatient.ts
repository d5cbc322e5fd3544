import { store } from '@/store';
import { selectClinicToken, selectPatientId } from '@/store/slices/chosenClinic';

/** The result of a request for a patient who is no longer in use. It must be ignored. */
export type Overtaken = { kind: 'overtaken' };

/**
 * Sends a request with the session of the patient in use. Resolves to `overtaken` if another patient is in use when
 * the answer comes.
 */
export async function forPatient<Answer>(
  request: (token: string) => Promise<Answer>,
): Promise<Answer | Overtaken> {
  const patientId = selectPatientId(store.getState());
  const answer = await request(selectClinicToken(store.getState()));
  return selectPatientId(store.getState()) === patientId ? answer : { kind: 'overtaken' };
}

/**
 * Whether another patient is in use by now. Returns false after a sign-out, so that the patient who has signed out
 * still sees the result of a request.
 */
export function isPatientReplaced(patientId: ReturnType<typeof selectPatientId>): boolean {
  const patientInUse = selectPatientId(store.getState());
  return patientInUse !== undefined && patientInUse !== patientId;
}
