import { isSamePatient } from '@/core/api/isSamePatient';
import { readPatientDetails } from '@/core/api/patient';
import { forPatient } from '@/flows/loading/forPatient';
import { store } from '@/store';
import { selectPatientId } from '@/store/slices/chosenClinic';
import { storeUserDetails } from '@/store/slices/userDetails';

type Options = {
  /** How long (ms) to wait for the platform. Defaults to the usual limit of a request. */
  timeLimit?: number;
  /** Set to true to ignore a record that belongs to another patient. */
  checksOwner?: boolean;
};

/** A time limit (ms) for steps that the patient can also take without the record. */
export const shortWait = 5000;

/** Loads the clinic's record of the patient in use into the store. Resolves to whether it has arrived. */
export async function loadPatientRecord({ timeLimit, checksOwner = false }: Options): Promise<boolean> {
  const patientId = selectPatientId(store.getState());
  if (patientId === undefined) return false;
  const answer = await forPatient((token) => readPatientDetails(patientId, token, timeLimit));
  if (answer.kind !== 'accepted' || !answer.object) return false;
  if (checksOwner && !isSamePatient(answer.object.id, patientId)) return false;
  store.dispatch(storeUserDetails(answer.object));
  return true;
}
