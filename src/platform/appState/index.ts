import { useSyncExternalStore } from 'react';
import { AppState } from 'react-native';

/** "inactive": on the way to or from the background, or covered by a system dialog. */
export type AppPhase = 'active' | 'background' | 'inactive';

const phaseOf = (state: string | null | undefined): AppPhase =>
  state === 'active' || state === 'background' ? state : 'inactive';

export const currentAppState = () => phaseOf(AppState.currentState);

/** Subscribes to changes. Returns the unsubscribe function. */
export function watchAppState(listener: (state: AppPhase) => void) {
  const subscription = AppState.addEventListener('change', (state) => listener(phaseOf(state)));
  return () => subscription.remove();
}

/**
 * Whether the app is in the background. Phones stop its timers there, and run all overdue ones when the patient
 * returns. Code that measures a duration must count only while this is false.
 */
export const useIsInBackground = () =>
  useSyncExternalStore(watchAppState, () => currentAppState() === 'background');
