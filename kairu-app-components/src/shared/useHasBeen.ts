import { useState } from 'react';

/**
 * True from the first time on that `isWanted` is true. A component behind it is built only when it is first
 * needed, and then stays, so that it can animate out.
 */
export function useHasBeen(isWanted: boolean) {
  const [hasBeen, setHasBeen] = useState(isWanted);
  if (isWanted && !hasBeen) setHasBeen(true);
  return hasBeen || isWanted;
}
