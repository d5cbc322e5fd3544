import { Platform } from 'react-native';
import { secureStore } from '@/platform/secureStore';
import { store } from '@/store';
import { selectIsSignedIn, selectIsSignedInByLink } from '@/store/slices/auth';

const name = 'launchLink';

/**
 * Whether Android has restarted the app with the link of an earlier launch, as it does after it has ended the app
 * to free memory. A patient who has signed in with her password since then keeps her session.
 */
export async function isOldLaunch(link: string): Promise<boolean> {
  if (Platform.OS !== 'android') return false;
  const last = await secureStore.read(name);
  if (last !== link) await secureStore.write(name, link);
  const state = store.getState();
  return last === link && selectIsSignedIn(state) && !selectIsSignedInByLink(state);
}
