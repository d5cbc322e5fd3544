import { watchAppState } from '../appState';
import { watchConnectivity } from '../connectivity';

/** Hears when the network or the patient is back: whatever was missed meanwhile can be made up for. */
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
