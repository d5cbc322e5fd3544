import { StackActions } from '@react-navigation/native';
import { navigationRef, resetToHome } from '@/core/navigation';
import type { CallRouteParams } from '@/flows/admission/types';
import type { PushData } from '@/platform/push/types';

/** What a call interrupts before she is in. */
const onHerWay = ['Splash', 'CodePushUpdateScreen', 'Auth'];

/**
 * Leads home. Who was not in yet when the call came goes on with the launch or the sign-in that it has
 * interrupted: both still have to check who she is. A call that she has not left is still open below.
 */
export function leaveIncomingCall() {
  const routes = navigationRef.getRootState()?.routes ?? [];
  const place = routes.findIndex(({ name }) => name === 'CallManager');
  if (place < 0) return;
  const below = routes[place - 1];
  if (onHerWay.includes(below?.name ?? '') || isSameRoom(below, routes[place]))
    navigationRef.dispatch(StackActions.pop());
  else resetToHome();
}

type Opened = { params?: object };

function isSameRoom(below: Opened | undefined, ringing: Opened | undefined) {
  const { id_chamada } = (below?.params ?? {}) as CallRouteParams;
  const { fcmDataMessage } = (ringing?.params ?? {}) as { fcmDataMessage?: PushData };
  return id_chamada !== undefined && id_chamada === fcmDataMessage?.tokenChamada;
}
