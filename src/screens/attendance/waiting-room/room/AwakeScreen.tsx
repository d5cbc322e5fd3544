import { useSyncExternalStore } from 'react';
import { currentAppState, watchAppState } from '@/platform/appState';
import { useAwakeScreen } from '@/platform/keepAwake';

/**
 * Keeps the screen awake while mounted. Browsers stop that when the patient changes the tab, so it
 * restarts on return.
 */
export const AwakeScreen = () =>
  useSyncExternalStore(watchAppState, currentAppState) === 'active' ? <Awake /> : null;

function Awake() {
  useAwakeScreen();
  return null;
}
