import {
  createNavigationContainerRef,
  type NavigationAction,
  type NavigationState,
  type PartialState,
  StackActions,
} from '@react-navigation/native';
import { setScreens } from 'kairu-app-components/shared';
import type { RootRoutes } from './routes';

/** Gives code outside of screens access to the navigation. */
export const navigationRef = createNavigationContainerRef<RootRoutes>();

/** Subscribes to navigation changes. Returns the unsubscribe function. */
export const watchRoutes = (onMove: () => void) => navigationRef.addListener('state', onMove);

type State = NavigationState | PartialState<NavigationState>;

/**
 * The keys of the current route and of the stacks around it, outermost first. All tabs count as one screen, because
 * their bar stays under the finger.
 */
export function currentScreens(): string[] {
  const keys: string[] = [];
  let state: State | undefined = navigationRef.isReady() ? navigationRef.getRootState() : undefined;
  while (state && state.type !== 'tab') {
    const route: State['routes'][number] | undefined = state.routes[state.index ?? state.routes.length - 1];
    if (route?.key) keys.push(route.key);
    state = route?.state;
  }
  return keys;
}

setScreens(currentScreens);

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
