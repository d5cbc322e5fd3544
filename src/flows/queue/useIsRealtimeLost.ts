import { useIsLate } from 'kairu-app-components/shared';
import { useEffect, useState } from 'react';
import { useIsInBackground } from '@/platform/appState';
import { watchConnectivity } from '@/platform/connectivity';
import { firebaseApp } from '@/platform/realtime';

/** Shorter interruptions (ms) usually end by themselves, and a message about them would only frighten the patient. */
const reportDelay = 30_000;

/** Whether the screen may be out of date, because the database has been unreachable for a while. */
export function useIsRealtimeLost(): boolean {
  const [isPhoneOnline, setIsPhoneOnline] = useState(true);
  const [isDatabaseConnected, setIsDatabaseConnected] = useState(false);
  // On a phone, the database's client notices a dead connection only after minutes. The phone itself knows it at once.
  useEffect(() => watchConnectivity(setIsPhoneOnline), []);
  useEffect(
    () =>
      firebaseApp.watchValue('.info/connected', (isConnected) =>
        setIsDatabaseConnected(isConnected === true),
      ),
    [],
  );
  const isInBackground = useIsInBackground();
  return useIsLate(!isInBackground && !(isPhoneOnline && isDatabaseConnected), reportDelay);
}
