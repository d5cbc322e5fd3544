import { useEffect, useRef } from 'react';
import { isInCall } from '@/core/navigation';
import { startRinging, stopRinging } from '@/platform/ringtone';
import { longestRinging } from '@/platform/ringtone/longestRinging';
import { showOverLockScreen } from '@/platform/wakeUp';

/** Length (ms) of one ring. The platform wants to know how often the phone has rung. */
const ringDuration = 3000;

/** After this number of rings, the phone stops ringing automatically. */
export const maxRings = longestRinging / ringDuration;

/** Rings until the call is answered or over, and counts the rings. */
export function useRinging() {
  const times = useRef({ start: 0, end: 0 });

  useEffect(() => {
    times.current = { start: Date.now(), end: 0 };
    startRinging();
    showOverLockScreen(true);
    return () => {
      stopRinging();
      // The screen of the call stays above the lock screen and resets this when it closes.
      if (!isInCall()) showOverLockScreen(false);
    };
  }, []);

  return {
    /** Stops ringing, and returns the number of rings. */
    silence() {
      stopRinging();
      if (!times.current.end) times.current.end = Date.now();
      const rings = Math.floor((times.current.end - times.current.start) / ringDuration);
      return Math.min(rings, maxRings);
    },
  };
}
