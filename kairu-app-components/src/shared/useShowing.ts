import { useEffect, useEffectEvent, useRef } from 'react';
import { useWayIn } from './animation';
import { usePresence } from './usePresence';

type Options = {
  isShown: boolean;
  slideMs: number;
  /** How long the message stays rendered after it starts to close. Defaults to `slideMs`. */
  closingMs?: number;
  easing?: (part: number) => number;
  /** Time after which the message closes automatically. */
  showingMs?: number;
  /** Called when the message has to close. The caller then sets `isShown` to false. */
  onEnd?: () => void;
};

/**
 * A message that slides in. It closes after `showingMs`, or when the patient closes it. The time starts again each
 * time the message opens.
 */
export function useShowing({ isShown, slideMs, closingMs = slideMs, easing, showingMs, onEnd }: Options) {
  const isPresent = usePresence(isShown, closingMs);
  const progress = useWayIn(isShown, slideMs, easing);
  const timer = useRef<ReturnType<typeof setTimeout>>(undefined);
  const end = useEffectEvent(() => onEnd?.());

  useEffect(() => {
    if (!isShown || showingMs === undefined) return;
    timer.current = setTimeout(() => end(), showingMs);
    return () => clearTimeout(timer.current);
  }, [isShown, showingMs]);

  return {
    /** True until the closing animation has ended. */
    isPresent,
    /** Moves from 0 to 1, and back to 0. */
    progress,
    dismiss() {
      clearTimeout(timer.current);
      onEnd?.();
    },
  };
}
