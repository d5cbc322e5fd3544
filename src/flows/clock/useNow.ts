import { useEffect, useState } from 'react';
import { watchAppState } from '@/platform/appState';

/** The current time, updated every `everyMs` and when the app comes back to the front. */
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
