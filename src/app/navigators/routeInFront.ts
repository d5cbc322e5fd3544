import type { NavigationState, PartialState } from '@react-navigation/native';

type State = NavigationState | PartialState<NavigationState>;

const focusedOf = (state: State) => state.routes[state.index ?? state.routes.length - 1];

/**
 * The current screen under two names. `reported` is the screen itself, for product tours and crash reports. `name`
 * is for the queue watcher: the screen that a nested stack was last opened with, even if the patient has moved on
 * inside that stack.
 */
export function routeInFront(state: State | undefined): { reported?: string; name?: string } {
  const root = state && focusedOf(state);
  if (!root) return {};
  const nested = root.state?.routes.length ? focusedOf(root.state) : undefined;
  if (!nested) return { reported: root.name, name: root.name };
  const { screen } = (root.params ?? {}) as { screen?: string };
  return { reported: nested.name, name: screen };
}
