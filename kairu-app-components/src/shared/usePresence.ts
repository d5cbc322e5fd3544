import { useEffect, useState } from 'react';

/** True while `isShown`, and for `closingMs` after that, so that the closing animation is visible. */
export function usePresence(isShown: boolean, closingMs: number) {
  const [isPresent, setIsPresent] = useState(isShown);
  if (isShown && !isPresent) setIsPresent(true);

  useEffect(() => {
    if (isShown) return;
    const timer = setTimeout(() => setIsPresent(false), closingMs);
    return () => clearTimeout(timer);
  }, [isShown, closingMs]);

  return isPresent;
}
