import type { NavigationState, PartialState } from '@react-navigation/native';

type State = NavigationState | PartialState<NavigationState>;

/** The name of the current screen. A nested stack with a single screen is reported by its own name. */
export function recursiveScreenName(state: State | undefined): string | undefined {
  const route = state?.routes[state.index ?? state.routes.length - 1];
  return route?.state && route.state.routes.length > 1 ? recursiveScreenName(route.state) : route?.name;
}
