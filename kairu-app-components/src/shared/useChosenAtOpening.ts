import { useState } from 'react';

/** What a layer shows is chosen as it opens, and stays until it has left, whatever changes below it. */
export function useChosenAtOpening<T>(isOpen: boolean, choose: () => T): T {
  const [wasOpen, setWasOpen] = useState(isOpen);
  const [chosen, setChosen] = useState(choose);
  if (isOpen === wasOpen) return chosen;
  setWasOpen(isOpen);
  if (!isOpen) return chosen;
  const fresh = choose();
  setChosen(fresh);
  return fresh;
}
