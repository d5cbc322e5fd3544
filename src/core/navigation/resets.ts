import { CommonActions } from '@react-navigation/native';
import { navigationRef } from './navigationRef';
import type { RootRoutes, SupportParams } from './routes';

type Route = {
  [Name in keyof RootRoutes]: { name: Name; key?: string; params?: RootRoutes[Name] };
}[keyof RootRoutes];
type HomeParams = Record<string, unknown>;

// One key in every reset: the support chat stays the same screen and keeps its conversation.
const supportKey = 'Chvqycu-avx_msqlXMu2bF9qEfK-m';

const home = (params?: HomeParams): Route => ({
  name: 'Home',
  params: params ? { screen: 'BottomTabs', params } : { screen: 'BottomTabs' },
});

const splash: Route = { name: 'Splash' };
const support = (params?: SupportParams) => ({ name: 'Zendesk', key: supportKey, params }) as const;

/** From the bottom of the stack to the screen in front. */
function reset(...routes: Route[]) {
  if (!navigationRef.isReady()) return;
  navigationRef.dispatch(CommonActions.reset({ index: routes.length - 1, routes }));
}

/** Rebuilds the stack with the home in front; `params` go to the tabs. */
export const resetToHome = (params?: HomeParams) => reset(splash, support(), home(params));

/** Rebuilds the stack with `target` in front and the home behind it. */
export const resetToTarget = (target: Route, params?: HomeParams) =>
  reset(splash, support(), home(params), target);

/** Rebuilds the stack with the support chat in front and the home behind it. */
export const resetToSupport = (params?: SupportParams) => reset(splash, home(), support(params));

/** Puts the support chat in front of the screens as they are, which stay below it. */
export function openSupport(params?: SupportParams) {
  const state = navigationRef.getRootState();
  if (!state) return;
  const below = state.routes.filter(({ name }) => name !== 'Zendesk');
  navigationRef.reset({ ...state, index: below.length, routes: [...below, support(params)] });
}

/** For somebody who has just come in: nothing that was open before stays below the home. */
export const resetToFreshHome = (params?: HomeParams, below: 'nothing' | 'splash' = 'nothing') =>
  below === 'splash' ? reset(splash, home(params)) : reset(home(params));

type ActivationStep = 'UserActivation' | 'SelectClinic' | 'SelectDependents' | 'ActivationSuccess';

/** For a step of the activation that begins anew: nothing leads back to those before it. */
export const resetToActivation = (screen: ActivationStep) =>
  reset(splash, { name: 'Auth', params: { screen } });

/** Leads to the login, with nothing below it but those of the present screens that are in `remaining`. */
export function resetToLogin(remaining: (keyof RootRoutes)[] = []) {
  const kept = (navigationRef.getRootState()?.routes ?? [])
    .filter(({ name }) => remaining.some((other) => other === name))
    .map(({ name, key }) => ({ name, key }));
  navigationRef.reset({
    index: kept.length,
    routes: [...kept, { name: 'Auth', params: { screen: 'Login' } }],
  });
}
