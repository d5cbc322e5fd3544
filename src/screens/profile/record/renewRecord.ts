import { readPatientDetails } from '@/core/api/patient';
import { forPatient } from '@/flows/loading/forPatient';
import { store } from '@/store';
import { selectPatientId } from '@/store/slices/chosenClinic';
import { storeUserDetails } from '@/store/slices/userDetails';

const longestWait = 5000;

/** Loads the patient's record again. Gives up after `longestWait`. */
export async function renewRecord() {
  const patientId = selectPatientId(store.getState());
  if (patientId === undefined) return;
  const answer = await forPatient((token) => readPatientDetails(patientId, token, longestWait));
  if (answer.kind === 'accepted' && answer.object) store.dispatch(storeUserDetails(answer.object));
}
