import { useEffect, useState } from 'react';

const secondTapMs = 500;

/** The second half of a double tap must not answer what nobody has read yet. */
export function useIsPastSecondTap(isVisible = true) {
  const [isPast, setIsPast] = useState(false);
  useEffect(() => {
    if (!isVisible) return;
    const timer = setTimeout(() => setIsPast(true), secondTapMs);
    return () => {
      clearTimeout(timer);
      setIsPast(false);
    };
  }, [isVisible]);
  return isPast;
}
