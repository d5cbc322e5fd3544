import { createNavigationContainerRef, type NavigationAction, StackActions } from '@react-navigation/native';
import type { RootRoutes } from './routes';

/** Gives code outside of screens access to the navigation. */
export const navigationRef = createNavigationContainerRef<RootRoutes>();

/** Subscribes to navigation changes. Returns the unsubscribe function. */
export const watchRoutes = (onMove: () => void) => navigationRef.addListener('state', onMove);

const callScreens: string[] = ['Vonage', 'Torvix'] satisfies (keyof RootRoutes)[];

/** The open call screen, even if other screens are above it. */
export const callRoute = () =>
  navigationRef.isReady()
    ? navigationRef.getRootState()?.routes.find(({ name }) => callScreens.includes(name))
    : undefined;

/**
 * Whether a call screen is open. Messages, links and changes of the queue check this first, because during a call
 * they must neither ring nor open another screen.
 */
export const isInCall = () => callRoute() !== undefined;

/** Whether a call that arrived by a push message is ringing. The queue may report the same call. */
export const isCallRinging = () =>
  navigationRef.isReady() &&
  Boolean(navigationRef.getRootState()?.routes.some(({ name }) => name === 'CallManager'));

/** Whether the patient is called: a call is ringing or in progress. The app then shows nothing else. */
export const isCalled = () => isInCall() || isCallRinging();

type Target = { [Name in keyof RootRoutes]: [name: Name, params?: RootRoutes[Name]] }[keyof RootRoutes];

/** Navigates after a short delay, when the modal or screen that requested it has closed. */
function moveLater(action: NavigationAction) {
  const wasCalled = isCalled();
  setTimeout(() => {
    // Don't leave a call that has started meanwhile.
    if (!navigationRef.isReady() || (isCalled() && !wasCalled)) return;
    navigationRef.dispatch(action);
  }, 200);
}

/** Returns to the screen if it is already open, and closes the screens above it. */
export const navigate = (...[name, params]: Target) =>
  moveLater({ type: 'NAVIGATE', payload: { name, params } });

/** Opens a screen on top and closes nothing. Going back leads to the present screens. */
export const openOnTop = (...[name, params]: Target) => moveLater(StackActions.push(name, params));
