import { useEffect, useEffectEvent, useRef } from 'react';
import { useWayIn } from './animation';
import { usePresence } from './usePresence';

type Options = {
  isShown: boolean;
  slideMs: number;
  /** For how long it is still there once it leaves. */
  leavingMs?: number;
  easing?: (part: number) => number;
  /** Ends the showing by itself after this time. */
  showingMs?: number;
  /** The caller takes `isShown` back in it. */
  onEnd?: () => void;
};

/** A message that slides in, and leaves by itself or when it is sent away. Each showing has its full time. */
export function useShowing({ isShown, slideMs, leavingMs = slideMs, easing, showingMs, onEnd }: Options) {
  const isPresent = usePresence(isShown, leavingMs);
  const way = useWayIn(isShown, slideMs, easing);
  const timer = useRef<ReturnType<typeof setTimeout>>(undefined);
  const end = useEffectEvent(() => onEnd?.());

  useEffect(() => {
    if (!isShown || showingMs === undefined) return;
    timer.current = setTimeout(() => end(), showingMs);
    return () => clearTimeout(timer.current);
  }, [isShown, showingMs]);

  return {
    /** Until it has left. */
    isPresent,
    /** From 0 to 1, and back. */
    way,
    sendAway() {
      clearTimeout(timer.current);
      onEnd?.();
    },
  };
}
