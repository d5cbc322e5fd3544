import { navigationRef, type RootRoutes } from '@/core/navigation';
import { store } from '@/store';
import { signOut } from '@/store/slices/auth';
import { setMagicLink } from '@/store/slices/magicLinks';
import { selectOverlayPermission, storeOverlayPermission } from '@/store/slices/overlayPermission';
import { releaseDevice } from './releaseDevice';

/**
 * Ends the session everywhere and leads to the login, with nothing below it but `remaining`. Answers false,
 * and changes nothing, when the platform could not be reached.
 */
export async function fullSignOut(remaining: (keyof RootRoutes)[] = []) {
  if (!(await releaseDevice())) return false;

  const overlayPermission = selectOverlayPermission(store.getState());
  store.dispatch(signOut());
  store.dispatch(setMagicLink(''));
  // The phone's permission is nobody's session.
  store.dispatch(storeOverlayPermission(overlayPermission));

  const routes = navigationRef.getRootState()?.routes ?? [];
  const kept = routes
    .filter(({ name }) => remaining.some((other) => other === name))
    .map(({ name, key }) => ({ name, key }));
  navigationRef.reset({
    index: kept.length,
    routes: [...kept, { name: 'Auth', params: { screen: 'Login' } }],
  });
  return true;
}
