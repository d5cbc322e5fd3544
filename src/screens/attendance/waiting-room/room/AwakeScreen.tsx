import { useSyncExternalStore } from 'react';
import { currentAppState, watchAppState } from '@/platform/appState';
import { useAwakeScreen } from '@/platform/keepAwake';

/** While it is drawn, the screen does not go dark. Browsers forget that with each change of the tab. */
export const AwakeScreen = () =>
  useSyncExternalStore(watchAppState, currentAppState) === 'active' ? <Awake /> : null;

function Awake() {
  useAwakeScreen();
  return null;
}
