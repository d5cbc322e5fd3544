import { t } from '@/core/i18n';
import { store } from '@/store';
import { selectIsSessionOver, selectSignInMessage, signFailure } from '@/store/slices/auth';
import { modalIn } from '@/store/slices/modal';
import { fullSignOut } from './fullSignOut';

/** Opens the login and shows there why the platform has ended the session. */
export function leaveEndedSession(msg = selectSignInMessage(store.getState())) {
  if (!fullSignOut(['Splash'])) return;
  store.dispatch(signFailure({ msg: msg || t('others:magicLinks.error') }));
  store.dispatch(modalIn());
}

/**
 * Opens the login if the session has ended, and returns whether it has. It is for taps that need a session while the
 * patient waits for a professional. `useSessionEnd` does not open the login then, so the patient would be stuck.
 */
export function leaveIfSessionEnded(): boolean {
  const isOver = selectIsSessionOver(store.getState());
  if (isOver) leaveEndedSession();
  return isOver;
}
