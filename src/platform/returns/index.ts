import { watchAppState } from '../appState';
import { watchConnectivity } from '../connectivity';

/** Calls the listener when the network or the patient is back, so that it can catch up on what was missed. */
export function watchReturns(listener: () => void) {
  let wasAway = false;
  const stopAppState = watchAppState((state) => {
    if (state === 'active' && wasAway) listener();
    if (state !== 'inactive') wasAway = state === 'background';
  });

  let wasConnected = true;
  const stopConnectivity = watchConnectivity((isConnected) => {
    if (isConnected && !wasConnected) listener();
    wasConnected = isConnected;
  });

  return () => {
    stopAppState();
    stopConnectivity();
  };
}
