import { useEffect, useState } from 'react';
import { watchAppState } from '@/platform/appState';

/** The current time, updated every `everyMs` and when the app comes back to the front. */
export function useNow(everyMs = 1000): number {
  const [now, setNow] = useState(Date.now);

  useEffect(() => {
    const update = () => setNow(Date.now());
    const timer = setInterval(update, everyMs);
    const unsubscribe = watchAppState(update);
    return () => {
      clearInterval(timer);
      unsubscribe();
    };
  }, [everyMs]);

  return now;
}
