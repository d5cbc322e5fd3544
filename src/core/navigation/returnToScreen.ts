import type { NavigationAction, NavigationState, Router } from '@react-navigation/native';

/**
 * Given to every stack: a move to a screen that is already in the stack returns to it and closes what
 * lies above, instead of putting a second copy on top.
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
