import { createNavigationContainerRef, type NavigationAction, StackActions } from '@react-navigation/native';
import type { RootRoutes } from './routes';

/** The one handle on the navigation container for code that is no screen. */
export const navigationRef = createNavigationContainerRef<RootRoutes>();

/** Hears every move. Returns what ends the watch. */
export const watchRoutes = (onMove: () => void) => navigationRef.addListener('state', onMove);

const callScreens: string[] = ['Vonage', 'Torvix'] satisfies (keyof RootRoutes)[];

/** The call screen that is open, whatever lies above it. */
export const callRoute = () =>
  navigationRef.isReady()
    ? navigationRef.getRootState()?.routes.find(({ name }) => callScreens.includes(name))
    : undefined;

/**
 * Whether a call screen is open. Messages, links and changes of the queue ask this first: during a call none of
 * them may ring or lead the patient away.
 */
export const isInCall = () => callRoute() !== undefined;

/** Whether a call that reached the app by a message rings. The queue may tell of the same one. */
export const isCallRinging = () =>
  navigationRef.isReady() &&
  Boolean(navigationRef.getRootState()?.routes.some(({ name }) => name === 'CallManager'));

/** Whether a call rings or goes on: then the app keeps everything else to itself. */
export const isCalled = () => isInCall() || isCallRinging();

type Target = { [Name in keyof RootRoutes]: [name: Name, params?: RootRoutes[Name]] }[keyof RootRoutes];

/** Moves the patient a moment later, when the modal or the screen that asked for it is out of the way. */
function moveLater(action: NavigationAction) {
  const wasCalled = isCalled();
  setTimeout(() => {
    // A call that has begun meanwhile must not be left.
    if (!navigationRef.isReady() || (isCalled() && !wasCalled)) return;
    navigationRef.dispatch(action);
  }, 200);
}

/** Goes back to a screen that is open already, which closes what lies above it. */
export const navigate = (...[name, params]: Target) =>
  moveLater({ type: 'NAVIGATE', payload: { name, params } });

/** Closes nothing: the way back leads to the screens as they are now. */
export const openAbove = (...[name, params]: Target) => moveLater(StackActions.push(name, params));
