import { useEffect, useState } from 'react';

/** True once `isWanted` has been true for `ms`. False again as soon as `isWanted` is false. */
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
