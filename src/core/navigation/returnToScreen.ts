import type { NavigationAction, NavigationState, Router } from '@react-navigation/native';

/**
 * A router option for every stack. Navigating to a screen that is already in the stack returns to it and closes the
 * screens above it, instead of opening a second copy.
 */
export function returnToScreen<State extends NavigationState, Action extends NavigationAction>(
  original: Router<State, Action>,
): Partial<Router<State, Action>> {
  return {
    getStateForAction: (state, action, options) =>
      original.getStateForAction(
        state,
        action.type === 'NAVIGATE' ? { ...action, payload: { ...action.payload, pop: true } } : action,
        options,
      ),
  };
}
