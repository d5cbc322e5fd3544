import { useIsLate } from 'kairu-app-components/shared';
import { useEffect, useState } from 'react';
import { useIsInBackground } from '@/platform/appState';
import { watchConnectivity } from '@/platform/connectivity';
import { firebaseApp } from '@/platform/realtime';

/** Shorter interruptions mend themselves, and would only frighten. */
const patience = 30_000;

/** Whether what the screen shows may be out of date, because the database has not been heard for a while. */
export function useIsRealtimeLost(): boolean {
  const [isOnline, setIsOnline] = useState(true);
  const [isAnswering, setIsAnswering] = useState(false);
  // The database's client notices a dead connection only after minutes on a phone; the phone knows it at once.
  useEffect(() => watchConnectivity(setIsOnline), []);
  useEffect(
    () => firebaseApp.watchValue('.info/connected', (isConnected) => setIsAnswering(isConnected === true)),
    [],
  );
  const isBehind = useIsInBackground();
  return useIsLate(!isBehind && !(isOnline && isAnswering), patience);
}
