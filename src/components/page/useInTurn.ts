import { useEffect, useState } from 'react';

/**
 * Lets one overlay at a time show: the next one waits until the former has left. Two native modals side by side
 * block each other on iPhones.
 */
export function useInTurn<Name extends string>(wanted: Name | undefined, leavingMs = 800): Name | undefined {
  const [{ shown, isFree }, setTurn] = useState({ shown: wanted, isFree: true });
  if (shown !== wanted && (shown !== undefined || isFree)) {
    setTurn(shown === undefined ? { shown: wanted, isFree: true } : { shown: undefined, isFree: false });
  }

  useEffect(() => {
    if (isFree) return;
    const leaving = setTimeout(() => setTurn((turn) => ({ ...turn, isFree: true })), leavingMs);
    return () => clearTimeout(leaving);
  }, [isFree, leavingMs]);

  return shown === wanted ? shown : undefined;
}
