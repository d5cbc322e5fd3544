import { useEffect, useRef } from 'react';

/**
 * Whether the component is still mounted, to be checked when a late answer comes. Another screen may be on top of it.
 */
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
