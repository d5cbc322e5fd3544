import { useEffect, useState } from 'react';

/** How long after the first tap of a double tap the second one can follow. */
const secondTapMs = 400;

/**
 * A slow phone handles the second tap only after it has rendered the screen, and the timer above may have ended by
 * then. This second timer ends after such a tap.
 */
const waitingTapMs = 50;

/** False for a moment after something appears. Otherwise the second tap of a double tap would press it. */
export function useIsPastSecondTap(isVisible = true) {
  const [isPast, setIsPast] = useState(false);
  useEffect(() => {
    if (!isVisible) return;
    let timer = setTimeout(() => {
      timer = setTimeout(() => setIsPast(true), waitingTapMs);
    }, secondTapMs);
    return () => {
      clearTimeout(timer);
      setIsPast(false);
    };
  }, [isVisible]);
  return isVisible && isPast;
}
