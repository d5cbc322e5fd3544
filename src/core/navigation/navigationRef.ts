import { createNavigationContainerRef } from '@react-navigation/native';
import type { RootRoutes } from './types';

/** The one handle on the navigation container for code that is no screen. */
export const navigationRef = createNavigationContainerRef<RootRoutes>();

const callScreens: string[] = ['Vonage', 'Torvix'] satisfies (keyof RootRoutes)[];

/**
 * The patient is with her professional. Whatever comes from outside (a message, a link, a change of the queue)
 * asks here first: nothing of it may take her away, nor ring.
 */
export const isInCall = () =>
  navigationRef.isReady() &&
  Boolean(navigationRef.getRootState()?.routes.some(({ name }) => callScreens.includes(name)));

type Target = { [Name in keyof RootRoutes]: [name: Name, params?: RootRoutes[Name]] }[keyof RootRoutes];

/** Moves the patient a moment later, when the modal or the screen that asked for it is out of the way. */
export function navigate(...[name, params]: Target) {
  const wasInCall = isInCall();
  setTimeout(() => {
    // Who has entered a call meanwhile stays in it.
    if (!navigationRef.isReady() || (isInCall() && !wasInCall)) return;
    navigationRef.dispatch({ type: 'NAVIGATE', payload: { name, params } });
  }, 200);
}
