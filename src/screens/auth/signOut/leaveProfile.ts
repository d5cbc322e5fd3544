import { store } from '@/store';
import { creditCardListFailure } from '@/store/slices/creditCardList';
import { mfa } from '@/store/slices/mfa';
import { releaseDevice } from './releaseDevice';

/**
 * Lets go of the patient in use so that another one of the same login can be chosen; the sign-in stays.
 * Answers false, and changes nothing, when the platform could not be reached.
 */
export async function leaveProfile() {
  if (!(await releaseDevice())) return false;
  store.dispatch(creditCardListFailure());
  store.dispatch(mfa({ mfaActive: undefined, userAuthenticated: false, userEmail: '' }));
  return true;
}
