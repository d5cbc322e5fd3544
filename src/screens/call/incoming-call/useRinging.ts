import { useEffect, useRef } from 'react';
import { isInCall } from '@/core/navigation';
import { startRinging, stopRinging } from '@/platform/ringtone';
import { longestRinging } from '@/platform/ringtone/longestRinging';
import { showOverLockScreen } from '@/platform/wakeUp';

const timeOfOneRing = 3000;

/** Then the phone has fallen silent by itself. */
export const mostRings = longestRinging / timeOfOneRing;

/** Rings until the patient or somebody else puts an end to it, and counts. */
export function useRinging() {
  const times = useRef({ start: 0, end: 0 });

  useEffect(() => {
    times.current = { start: Date.now(), end: 0 };
    startRinging();
    showOverLockScreen(true);
    return () => {
      stopRinging();
      // The room of the call stays there itself.
      if (!isInCall()) showOverLockScreen(false);
    };
  }, []);

  return {
    /** Answers with the number of rings. */
    silence() {
      stopRinging();
      if (!times.current.end) times.current.end = Date.now();
      const rings = Math.floor((times.current.end - times.current.start) / timeOfOneRing);
      return Math.min(rings, mostRings);
    },
  };
}
