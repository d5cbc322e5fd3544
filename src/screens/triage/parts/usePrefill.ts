import { useEffect, useEffectEvent, useState } from 'react';
import type { TriageSection } from '@/core/api/types';
import { store } from '@/store';
import { selectTriage } from '@/store/slices/triage';

/** Then the patient answers by herself. */
const patience = 2000;

/**
 * Lets the platform's record of the patient fill in a section before she sees it, unless she has answered it before.
 * `read` stores what it learns while `isWanted`; whatever comes later is left out, or it would change an answer under
 * her finger.
 */
export function usePrefill(section: TriageSection, read: (isWanted: () => boolean) => Promise<unknown>) {
  const [isReady, setIsReady] = useState(
    () => selectTriage(store.getState()).accepted[section] !== undefined,
  );
  const start = useEffectEvent(read);

  useEffect(() => {
    if (isReady) return;
    let isWanted = true;
    const timer = setTimeout(end, patience);
    function end() {
      clearTimeout(timer);
      if (isWanted) setIsReady(true);
      isWanted = false;
    }
    start(() => isWanted).then(end);
    return () => {
      isWanted = false;
      clearTimeout(timer);
    };
  }, [isReady]);

  return isReady;
}
