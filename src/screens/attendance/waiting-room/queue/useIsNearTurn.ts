import { useEffect, useRef, useState } from 'react';

/** Minutes before her turn from which on the patient's screen stays awake. */
const lead = 10;

/** True from shortly before the patient's turn on. Of several estimates the earliest counts. */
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
