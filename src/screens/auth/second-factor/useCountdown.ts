import { useEffect, useState } from 'react';
import { watchAppState } from '@/platform/appState';
import { type CodeRequest, secondsLeft } from './codeRequests';

/** The seconds that a code is still good for. They follow the clock: time away from the app counts as well. */
export function useCountdown(request?: CodeRequest): number {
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

  return secondsLeft(request, now);
}
