import { isRedelivery } from '@/platform/launchLink';
import { store } from '@/store';
import { selectIsSignedInByLink } from '@/store/slices/auth';

/**
 * Whether the app was restarted with the link of an earlier launch. Only a session that a link has opened needs it
 * again: a patient who has signed in with her password since keeps hers, and whoever has signed out stays out.
 */
export const isOldLaunch = () => isRedelivery() && !selectIsSignedInByLink(store.getState());
