import { deletePrivateFiles } from '@/platform/files';
import { crashes } from '@/platform/telemetry';
import { store } from '@/store';
import { signOut } from '@/store/slices/auth';
import { setMagicLink } from '@/store/slices/magicLinks';
import { selectOverlayPermission, storeOverlayPermission } from '@/store/slices/overlayPermission';
import { forgetConnectedLabs } from '../labs/connectedLabs';
import { forgetAnswers } from '../loading/usePatientAnswer';

/** Deletes the session and the patient's data from this phone. The caller opens the login. */
export function endSession() {
  const overlayPermission = selectOverlayPermission(store.getState());
  store.dispatch(signOut());
  store.dispatch(setMagicLink(''));
  forgetConnectedLabs();
  forgetAnswers();
  deletePrivateFiles().catch(crashes.record);
  // The permission belongs to the phone, not to the session.
  store.dispatch(storeOverlayPermission(overlayPermission));
}
