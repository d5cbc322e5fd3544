import { readPatientDetails } from '@/core/api/patient';
import { forPatient } from '@/flows/loading/forPatient';
import { store } from '@/store';
import { selectPatientId } from '@/store/slices/chosenClinic';
import { selectUserDetails, storeUserDetails } from '@/store/slices/userDetails';

const longestWait = 5000;

/**
 * Loads the clinic's record of the patient if it is missing, so that nobody has to type again what the clinic knows.
 */
export async function ensurePatientDetails(showBusy: (isBusy: boolean) => void) {
  const patientId = selectPatientId(store.getState());
  if (selectUserDetails(store.getState()).id !== undefined || patientId === undefined) return;
  showBusy(true);
  const answer = await forPatient((token) => readPatientDetails(patientId, token, longestWait));
  showBusy(false);
  if (answer.kind === 'accepted' && answer.object) store.dispatch(storeUserDetails(answer.object));
}
