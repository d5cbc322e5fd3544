import { isRedelivery } from '@/platform/launchLink';
import { store } from '@/store';
import { selectIsSignedInByLink } from '@/store/slices/auth';

/**
 * Whether the system has restarted the app with the link of an earlier launch, which must not be opened again. Only a
 * session that was opened by a link needs that link again. A patient who has signed in with a password since then
 * keeps that session, and one who has signed out stays signed out.
 */
export const mustIgnoreLaunchLink = () => isRedelivery() && !selectIsSignedInByLink(store.getState());
