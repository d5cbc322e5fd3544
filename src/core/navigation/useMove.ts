import { type DependencyList, useEffect, useEffectEvent } from 'react';

/**
 * An effect that moves the patient or changes the parameters of her screen. A stack whose script comes late writes
 * down its first state only after the effects of its screens, and would undo what they have changed.
 */
export function useMove(move: () => void, dependencies: DependencyList) {
  const makeMove = useEffectEvent(move);
  useEffect(() => {
    const afterFirstState = setTimeout(() => makeMove());
    return () => clearTimeout(afterFirstState);
    // biome-ignore lint/correctness/useExhaustiveDependencies: the caller names them.
  }, dependencies);
}
