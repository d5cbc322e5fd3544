import { useSyncExternalStore } from 'react';
import { AppState } from 'react-native';

/** "inactive": on the way to or from the background, or under a system dialog. */
export type AppPhase = 'active' | 'background' | 'inactive';

const phaseOf = (state: string | null | undefined): AppPhase =>
  state === 'active' || state === 'background' ? state : 'inactive';

export const currentAppState = () => phaseOf(AppState.currentState);

/** Hears every change. Returns what ends the watch. */
export function watchAppState(listener: (state: AppPhase) => void) {
  const subscription = AppState.addEventListener('change', (state) => listener(phaseOf(state)));
  return () => subscription.remove();
}

/**
 * Whether the app is behind others. Phones stop its clock there, and let all that has fallen due meanwhile happen at
 * the moment of her return: whoever counts how long something lasts counts only while this is false.
 */
export const useIsBehind = () =>
  useSyncExternalStore(watchAppState, () => currentAppState() === 'background');
