import { useEffect, useEffectEvent } from 'react';
import { watchConnectivity } from '@/platform/connectivity';

const grace = 2000;

/** Says so when the connection is lost. Each loss counts for itself, even if the next moment mends it. */
export function useConnectivityAlert(onLost: () => void) {
  const tell = useEffectEvent(onLost);
  useEffect(
    () =>
      watchConnectivity((isConnected) => {
        if (!isConnected) setTimeout(tell, grace);
      }),
    [],
  );
}
