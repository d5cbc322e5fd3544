import { useEffect, useState } from 'react';

const secondTapMs = 400;

/** On a slow phone that tap may have waited while the screen was drawn. It comes before a timer that is set now. */
const waitingTapMs = 50;

/** False for the first moment, in which the second tap of a double tap would press what has just appeared. */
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
