import { useState } from 'react';

/**
 * Whether `value` is true or has been true before. With it, a sheet is rendered only when it first opens, and then stays
 * mounted, so that its closing animation can run.
 */
export function useHasBeenTrue(value: boolean) {
  const [hasBeen, setHasBeen] = useState(value);
  if (value && !hasBeen) setHasBeen(true);
  return hasBeen || value;
}
