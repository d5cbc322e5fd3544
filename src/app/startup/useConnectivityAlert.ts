import { useIsLate } from 'kairu-app-components/shared';
import { useEffect, useState, useSyncExternalStore } from 'react';
import { isInCall, navigationRef } from '@/core/navigation';
import { watchConnectivity } from '@/platform/connectivity';

/** A shorter loss mends itself. */
const grace = 2000;

const watchRoutes = (onChange: () => void) => navigationRef.addListener('state', onChange);

/**
 * Whether to tell the patient that the connection is lost. A call finds its way back by itself, and nothing may lie
 * over its pictures.
 */
export function useConnectivityAlert() {
  const [isOnline, setIsOnline] = useState(true);
  const [isRead, setIsRead] = useState(false);
  const isCalled = useSyncExternalStore(watchRoutes, isInCall);
  useEffect(() => watchConnectivity(setIsOnline), []);
  const isLost = useIsLate(!isOnline, grace);
  // Each loss counts for itself.
  if (isRead && isOnline) setIsRead(false);
  return { isLost: isLost && !isRead && !isCalled, close: () => setIsRead(true) };
}
