import { useEffect, useEffectEvent, useState } from 'react';
import type { TriageSection } from '@/core/api/types';
import { store } from '@/store';
import { selectTriage } from '@/store/slices/triage';

/** How long (ms) a step waits for the patient's record before it opens without it. */
const maxWait = 2000;

/**
 * Fills a section from the patient's record before its step opens, unless the patient has answered it before.
 * `read` may write to the store only while `isWanted()` is true: later, it would change an answer that the patient
 * is just giving.
 */
export function usePrefill(section: TriageSection, read: (isWanted: () => boolean) => Promise<unknown>) {
  const [isReady, setIsReady] = useState(
    () => selectTriage(store.getState()).accepted[section] !== undefined,
  );
  const fill = useEffectEvent(read);

  useEffect(() => {
    if (isReady) return;
    let isWanted = true;
    const timer = setTimeout(end, maxWait);
    function end() {
      clearTimeout(timer);
      if (isWanted) setIsReady(true);
      isWanted = false;
    }
    fill(() => isWanted).then(end);
    return () => {
      isWanted = false;
      clearTimeout(timer);
    };
  }, [isReady]);

  return isReady;
}
