import { useEffect, useState } from 'react';

/**
 * Shows one overlay at a time. The next one waits `closingMs` until the previous one has closed, because two native
 * modals block each other on iPhones.
 */
export function useInTurn<Name extends string>(wanted: Name | undefined, closingMs = 800): Name | undefined {
  const [{ shown, isFree }, setTurn] = useState({ shown: wanted, isFree: true });
  if (shown !== wanted && (shown !== undefined || isFree)) {
    setTurn(shown === undefined ? { shown: wanted, isFree: true } : { shown: undefined, isFree: false });
  }

  useEffect(() => {
    if (isFree) return;
    const closing = setTimeout(() => setTurn((turn) => ({ ...turn, isFree: true })), closingMs);
    return () => clearTimeout(closing);
  }, [isFree, closingMs]);

  return shown === wanted ? shown : undefined;
}
