import { useEffect, useState } from 'react';

/** True while `isShown`, and for `leavingMs` after that, so that the closing animation is visible. */
export function usePresence(isShown: boolean, leavingMs: number) {
  const [isPresent, setIsPresent] = useState(isShown);
  if (isShown && !isPresent) setIsPresent(true);

  useEffect(() => {
    if (isShown) return;
    const leaving = setTimeout(() => setIsPresent(false), leavingMs);
    return () => clearTimeout(leaving);
  }, [isShown, leavingMs]);

  return isPresent;
}
