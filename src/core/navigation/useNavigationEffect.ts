import { type DependencyList, useEffect, useEffectEvent } from 'react';

/**
 * An effect that navigates, or changes the parameters of the current screen. It runs after a timeout: a stack whose
 * code loads late writes its first state only after the effects of its screens, and would undo their changes.
 */
export function useNavigationEffect(move: () => void, dependencies: DependencyList) {
  const runMove = useEffectEvent(move);
  useEffect(() => {
    const afterFirstState = setTimeout(() => runMove());
    return () => clearTimeout(afterFirstState);
    // biome-ignore lint/correctness/useExhaustiveDependencies: the caller passes the dependencies, as for `useEffect`.
  }, dependencies);
}
