import { useState } from 'react';

/**
 * Whether `value` is true or has been true before. Used to render a sheet only when it first opens, and to keep it
 * mounted afterwards, so that its closing animation can run.
 */
export function useHasBeenTrue(value: boolean) {
  const [hasBeen, setHasBeen] = useState(value);
  if (value && !hasBeen) setHasBeen(true);
  return hasBeen || value;
}
