import { useEffect, useRef } from 'react';

/** Tells a late answer whether its screen is still open, in front or not. */
export function useIsHere() {
  const isHere = useRef(false);
  useEffect(() => {
    isHere.current = true;
    return () => {
      isHere.current = false;
    };
  }, []);
  return isHere;
}
