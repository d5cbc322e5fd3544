import { useEffect, useRef, useState } from 'react';

/** In minutes. The screen stays awake from this long before the patient's turn. */
const awakeMinutes = 10;

/**
 * Whether it will soon be the patient's turn. `estimate` is the expected wait in minutes. If it changes, the earliest
 * time counts.
 */
export function useIsNearTurn(estimate: number | undefined): boolean {
  const [isNear, setIsNear] = useState(false);
  const awakeFrom = useRef(Number.POSITIVE_INFINITY);
  useEffect(() => {
    if (estimate !== undefined) {
      awakeFrom.current = Math.min(
        awakeFrom.current,
        Date.now() + Math.max(0, estimate - awakeMinutes) * 60_000,
      );
    }
    if (awakeFrom.current === Number.POSITIVE_INFINITY) return;
    const timer = setTimeout(() => setIsNear(true), awakeFrom.current - Date.now());
    return () => clearTimeout(timer);
  }, [estimate]);
  return isNear;
}
