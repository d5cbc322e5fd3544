import { useSyncExternalStore } from 'react';

/** The progress of a link that is being opened, as the patient sees it. */
type Opening = { isBusy: boolean; message: string };

let opening: Opening = { isBusy: false, message: '' };
const listeners = new Set<() => void>();

export function showOpening(next: Opening) {
  opening = next;
  for (const listener of listeners) listener();
}

function subscribe(listener: () => void) {
  listeners.add(listener);
  return () => {
    listeners.delete(listener);
  };
}

export const useOpening = () => useSyncExternalStore(subscribe, () => opening);
