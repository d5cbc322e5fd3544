import { useState } from 'react';

/**
 * True from the first time on that something is wanted. What no patient has needed yet costs the start nothing,
 * and what has been shown stays, so that it can leave in its own way.
 */
export function useHasBeen(isWanted: boolean) {
  const [hasBeen, setHasBeen] = useState(isWanted);
  if (isWanted && !hasBeen) setHasBeen(true);
  return hasBeen || isWanted;
}
