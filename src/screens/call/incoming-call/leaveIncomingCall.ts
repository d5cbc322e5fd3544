import { StackActions } from '@react-navigation/native';
import { navigationRef, resetToHome } from '@/core/navigation';
import type { CallRouteParams } from '@/flows/admission/types';
import type { PushData } from '@/platform/push/types';

/** Screens of the launch and the sign-in, which a call may interrupt. */
const startScreens = ['Splash', 'CodePushUpdateScreen', 'Auth'];

/**
 * Closes the screen of an incoming call. By default, the home screen opens. An interrupted launch or sign-in
 * continues instead, because it still has to check who the patient is. If the patient is already in this call, its
 * screen is still open below and shows again.
 */
export function leaveIncomingCall() {
  const routes = navigationRef.getRootState()?.routes ?? [];
  const index = routes.findIndex(({ name }) => name === 'CallManager');
  if (index < 0) return;
  const below = routes[index - 1];
  if (startScreens.includes(below?.name ?? '') || isSameCall(below, routes[index]))
    navigationRef.dispatch(StackActions.pop());
  else resetToHome();
}

type OpenScreen = { params?: object };

function isSameCall(below: OpenScreen | undefined, ringing: OpenScreen | undefined) {
  const { id_chamada } = (below?.params ?? {}) as CallRouteParams;
  const { fcmDataMessage } = (ringing?.params ?? {}) as { fcmDataMessage?: PushData };
  return id_chamada !== undefined && id_chamada === fcmDataMessage?.tokenChamada;
}
