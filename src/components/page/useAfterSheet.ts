import { useEffect, useRef } from 'react';

const slideMs = 600;

/** Goes on once a sheet has closed. Whoever has left the screen by then has chosen another way. */
export function useAfterSheet() {
  const timer = useRef<ReturnType<typeof setTimeout>>(undefined);
  useEffect(() => () => clearTimeout(timer.current), []);

  return (goOn: () => void) => {
    clearTimeout(timer.current);
    timer.current = setTimeout(goOn, slideMs);
  };
}
