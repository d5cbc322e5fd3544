import { useEffect, useState } from 'react';
import { watchAppState } from '@/platform/appState';

/** The time, each second. It follows the clock: time away from the app counts as well. */
export function useNow(): number {
  const [now, setNow] = useState(Date.now);

  useEffect(() => {
    const look = () => setNow(Date.now());
    const clock = setInterval(look, 1000);
    const unwatch = watchAppState(look);
    return () => {
      clearInterval(clock);
      unwatch();
    };
  }, []);

  return now;
}
