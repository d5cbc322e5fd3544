import { store } from '@/store';
import { selectPatientId } from '@/store/slices/chosenClinic';
import { selectUserDetails } from '@/store/slices/userDetails';
import { loadPatientRecord, shortWait } from './loadPatientRecord';

/**
 * Loads the clinic's record of the patient if it is missing, so that nobody has to type again what the clinic knows.
 */
export async function ensurePatientDetails(showBusy: (isBusy: boolean) => void) {
  const state = store.getState();
  if (selectUserDetails(state).id !== undefined || selectPatientId(state) === undefined) return;
  showBusy(true);
  await loadPatientRecord({ timeLimit: shortWait });
  showBusy(false);
}
