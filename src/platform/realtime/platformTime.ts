import { useSyncExternalStore } from 'react';

/** How far (ms) the clock of this device is behind the platform's. Undefined until the database has connected. */
let delay: number | undefined;
const subscribers = new Set<() => void>();

function subscribe(listener: () => void) {
  subscribers.add(listener);
  return () => void subscribers.delete(listener);
}

/** Called each time the realtime database has connected. */
export function setClockDelay(ms: number) {
  delay = ms;
  for (const notify of subscribers) notify();
}

/** The platform's time, even if the clock of this device is wrong. Until the database has connected, it is the device's. */
export const platformTime = () => Date.now() + (delay ?? 0);

/** The difference between `platformTime` and the clock of this device. */
export const useClockDelay = () => useSyncExternalStore(subscribe, () => delay ?? 0);

/** Resolves when the platform's time becomes known. Undefined if it is known already. */
export function firstClockCheck(): Promise<void> | undefined {
  if (delay !== undefined) return;
  return new Promise((resolve) => {
    const unsubscribe = subscribe(() => {
      unsubscribe();
      resolve();
    });
  });
}
