import { useSyncExternalStore } from 'react';
import type { AlertRecord, ShowAlert, UseAppAlert } from './types';

let waiting: readonly AlertRecord[] = [];
const listeners = new Set<() => void>();

function change(alerts: readonly AlertRecord[]) {
  waiting = alerts;
  for (const listener of listeners) listener();
}

function subscribe(listener: () => void) {
  listeners.add(listener);
  return () => {
    listeners.delete(listener);
  };
}

export const showAlert: ShowAlert = (alert) => change([...waiting, alert]);

export const useAppAlert: UseAppAlert = () => {
  const alert = useSyncExternalStore(subscribe, () => waiting[0]);
  return alert && { alert, close: () => change(waiting.filter((other) => other !== alert)) };
};

export type { AlertButton, AlertRecord } from './types';
