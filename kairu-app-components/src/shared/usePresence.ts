import { useEffect, useState } from 'react';

/** Whether something has to be drawn: while it is shown, and as long as it takes to leave. */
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
