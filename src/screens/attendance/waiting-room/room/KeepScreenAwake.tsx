import { useSyncExternalStore } from 'react';
import { currentAppState, watchAppState } from '@/platform/appState';
import { useKeepScreenOn } from '@/platform/keepAwake';

/**
 * Keeps the screen awake while mounted. Browsers stop that when the patient changes the tab, so it
 * restarts on return.
 */
export const KeepScreenAwake = () =>
  useSyncExternalStore(watchAppState, currentAppState) === 'active' ? <Awake /> : null;

function Awake() {
  useKeepScreenOn();
  return null;
}
