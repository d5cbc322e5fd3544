import { useState } from 'react';

/**
 * True from the first time that `isWanted` is true. A component behind it is rendered only when it is first needed,
 * and then stays, so that its closing animation can run.
 */
export function useHasBeen(isWanted: boolean) {
  const [hasBeen, setHasBeen] = useState(isWanted);
  if (isWanted && !hasBeen) setHasBeen(true);
  return hasBeen || isWanted;
}
