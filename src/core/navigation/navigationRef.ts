import { createNavigationContainerRef } from '@react-navigation/native';
import type { RootRoutes } from './types';

/** The one handle on the navigation container for code that is no screen. */
export const navigationRef = createNavigationContainerRef<RootRoutes>();

type Target = { [Name in keyof RootRoutes]: [name: Name, params?: RootRoutes[Name]] }[keyof RootRoutes];

/** Moves the patient a moment later, when the modal or the screen that asked for it is out of the way. */
export function navigate(...[name, params]: Target) {
  setTimeout(() => {
    if (!navigationRef.isReady()) return;
    navigationRef.dispatch({ type: 'NAVIGATE', payload: { name, params } });
  }, 200);
}
