import { useIsLate } from 'kairu-app-components/shared';
import { useEffect, useState } from 'react';
import { useIsInBackground } from '@/platform/appState';
import { watchConnectivity } from '@/platform/connectivity';

/** Shorter losses of the connection (ms) are not reported, because most of them end without the patient's help. */
const alertDelay = 2000;

/** Whether to show the message about a lost connection, and the function that closes it. */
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
