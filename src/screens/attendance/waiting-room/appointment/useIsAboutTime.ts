import { useEffect, useState } from 'react';
import { isAboutTime } from './awakeWindow';

/** Follows the clock, and redraws only when the answer changes. */
export function useIsAboutTime(slot: string | undefined): boolean {
  const [isNow, setIsNow] = useState(() => isAboutTime(slot, Date.now()));
  useEffect(() => {
    const look = () => setIsNow(isAboutTime(slot, Date.now()));
    look();
    const ticks = setInterval(look, 1000);
    return () => clearInterval(ticks);
  }, [slot]);
  return isNow;
}
