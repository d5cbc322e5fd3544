import { removeDevice } from '@/core/api/device';
import { ThemeAssets } from '@/core/brand';
import { store } from '@/store';
import { selectClinicToken } from '@/store/slices/chosenClinic';

/**
 * Calls and notices for the patient no longer reach this device. False: the platform has not heard of it, so
 * the next person to hold the phone would get them, and the patient has to stay where she is.
 */
export async function releaseDevice(): Promise<boolean> {
  const token = selectClinicToken(store.getState());
  // Without a patient in use nobody could be called here.
  if (ThemeAssets.appType === 'orquilo' || !token) return true;
  const answer = await removeDevice(token);
  return answer.kind !== 'unanswered';
}
