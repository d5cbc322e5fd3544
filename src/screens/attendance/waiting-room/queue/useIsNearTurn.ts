import { useEffect, useRef, useState } from 'react';

/** In minutes. The screen stays awake from this long before the patient's turn. */
const lead = 10;

/** Whether it will soon be the patient's turn. If the estimates differ, the earliest one counts. */
export function useIsNearTurn(estimate: number | undefined): boolean {
  const [isNear, setIsNear] = useState(false);
  const turn = useRef(Number.POSITIVE_INFINITY);
  useEffect(() => {
    if (estimate !== undefined) {
      turn.current = Math.min(turn.current, Date.now() + Math.max(0, estimate - lead) * 60_000);
    }
    if (turn.current === Number.POSITIVE_INFINITY) return;
    const timer = setTimeout(() => setIsNear(true), turn.current - Date.now());
    return () => clearTimeout(timer);
  }, [estimate]);
  return isNear;
}
