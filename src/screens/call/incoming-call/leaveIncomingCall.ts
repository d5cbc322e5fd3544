import { StackActions } from '@react-navigation/native';
import { navigationRef, resetToHome } from '@/core/navigation';

/**
 * Leads home. Who was not in yet when the call came goes on with the launch or the sign-in that it has
 * interrupted: both still have to check who she is.
 */
export function leaveIncomingCall() {
  const routes = navigationRef.getRootState()?.routes ?? [];
  const place = routes.findIndex(({ name }) => name === 'CallManager');
  if (place < 0) return;
  const below = routes[place - 1]?.name;
  if (below === 'Splash' || below === 'Auth') navigationRef.dispatch(StackActions.pop());
  else resetToHome();
}
