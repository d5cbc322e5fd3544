import { useEffect, useRef } from 'react';

/**
 * Whether the component is still mounted, to be checked when a late answer comes. Another screen may be on top of it.
 */
export function useIsMounted() {
  const isMounted = useRef(false);
  useEffect(() => {
    isMounted.current = true;
    return () => {
      isMounted.current = false;
    };
  }, []);
  return isMounted;
}
