import { useIsLate } from 'kairu-app-components/shared';
import { useEffect, useState } from 'react';
import { useIsInBackground } from '@/platform/appState';
import { watchConnectivity } from '@/platform/connectivity';

/** Shorter losses (ms) are not reported, because they usually end by themselves. */
const alertDelay = 2000;

/** Whether to tell the patient that the connection is lost. */
export function useConnectivityAlert() {
  const [isOnline, setIsOnline] = useState(true);
  const [isClosed, setIsClosed] = useState(false);
  useEffect(() => watchConnectivity(setIsOnline), []);
  const isInBackground = useIsInBackground();
  const isLost = useIsLate(!isOnline && !isInBackground, alertDelay);
  // A message that was closed appears again at the next loss.
  if (isClosed && isOnline) setIsClosed(false);
  return { isLost: isLost && !isClosed, close: () => setIsClosed(true) };
}
