import { CommonActions } from '@react-navigation/native';
import { navigationRef } from './navigationRef';
import type { RootRoutes } from './types';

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

const reset = (routes: Route[]) => CommonActions.reset({ index: routes.length - 1, routes });

export const homeReset = (params?: HomeParams) =>
  reset([{ name: 'Splash' }, { name: 'Zendesk', key: supportKey }, home(params)]);

export const targetReset = (target: Route, params?: HomeParams) =>
  reset([{ name: 'Splash' }, { name: 'Zendesk', key: supportKey }, home(params), target]);

export const supportReset = (params: { produtos?: unknown; altaPrioridade?: unknown }) =>
  reset([{ name: 'Splash' }, home(), { name: 'Zendesk', key: supportKey, params }]);

function dispatch(action: ReturnType<typeof reset>) {
  if (navigationRef.isReady()) navigationRef.dispatch(action);
}

/** Rebuilds the stack with the home in front; `params` go to the tabs. */
export const resetToHome = (params?: HomeParams) => dispatch(homeReset(params));

/** Rebuilds the stack with `target` in front and the home behind it. */
export const resetToTarget = (target: Route, params?: HomeParams) => dispatch(targetReset(target, params));

/** Rebuilds the stack with the support chat in front and the home behind it. */
export const resetToSupport = (params: { produtos?: unknown; altaPrioridade?: unknown }) =>
  dispatch(supportReset(params));

/** For somebody who has just come in: nothing that was open before stays below the home. */
export const resetToFreshHome = (params?: HomeParams, below: 'nothing' | 'splash' = 'nothing') =>
  dispatch(reset(below === 'splash' ? [{ name: 'Splash' }, home(params)] : [home(params)]));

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
