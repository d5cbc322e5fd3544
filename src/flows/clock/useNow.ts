import { useEffect, useState } from 'react';
import { watchAppState } from '@/platform/appState';

/** The time, each second or less often. It follows the clock: time away from the app counts as well. */
export function useNow(everyMs = 1000): number {
  const [now, setNow] = useState(Date.now);

  useEffect(() => {
    const look = () => setNow(Date.now());
    const clock = setInterval(look, everyMs);
    const unwatch = watchAppState(look);
    return () => {
      clearInterval(clock);
      unwatch();
    };
  }, [everyMs]);

  return now;
}
