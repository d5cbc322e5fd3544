import { t } from '@/core/i18n';
import { store } from '@/store';
import { selectIsSessionOver, selectSignInMessage, signFailure } from '@/store/slices/auth';
import { modalIn } from '@/store/slices/modal';
import { fullSignOut } from './fullSignOut';

/** Leads a patient to the login whose session the platform has ended for good, and says there why. */
export function leaveOverSession(msg = selectSignInMessage(store.getState())) {
  if (!fullSignOut(['Splash'])) return;
  store.dispatch(signFailure({ msg: msg || t('others:magicLinks.error') }));
  store.dispatch(modalIn());
}

/**
 * For a tap of hers that can't work without a session, while she waits for a professional: she stays where she is
 * then, and would find no way on. True: she is on her way to the login.
 */
export function leaveIfSessionOver(): boolean {
  const isOver = selectIsSessionOver(store.getState());
  if (isOver) leaveOverSession();
  return isOver;
}
