import { useEffect, useState } from 'react';

const secondTapMs = 400;

/** On a slow phone the second tap may wait until the screen has rendered. This extra timer ends after such a tap. */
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
