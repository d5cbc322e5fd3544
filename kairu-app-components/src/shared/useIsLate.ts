import { useEffect, useState } from 'react';

/** Rises a while after something is wanted, and falls with it. */
export function useIsLate(isWanted: boolean, ms: number) {
  const [isLate, setIsLate] = useState(false);
  useEffect(() => {
    if (!isWanted) return;
    const timer = setTimeout(() => setIsLate(true), ms);
    return () => {
      clearTimeout(timer);
      setIsLate(false);
    };
  }, [isWanted, ms]);
  return isWanted && isLate;
}
