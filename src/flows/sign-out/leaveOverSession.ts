import { t } from '@/core/i18n';
import { store } from '@/store';
import { signFailure } from '@/store/slices/auth';
import { modalIn } from '@/store/slices/modal';
import { fullSignOut } from './fullSignOut';

/** Leads a patient to the login whose session the platform has ended for good, and says there why. */
export function leaveOverSession(msg?: string) {
  if (!fullSignOut(['Splash'])) return;
  store.dispatch(signFailure({ msg: msg || t('others:magicLinks.error') }));
  store.dispatch(modalIn());
}
