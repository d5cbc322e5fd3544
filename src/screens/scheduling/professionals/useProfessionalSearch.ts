import { useEffect, useEffectEvent, useRef, useState } from 'react';
import { searchProfessionals } from '@/core/api/scheduling';
import type { Id } from '@/core/api/types';
import { store } from '@/store';
import { selectClinicToken } from '@/store/slices/chosenClinic';
import { nothingYet, withPage } from './searchPages';

export type SortOrder = 'DATE' | 'NAME';

export type Wanted = {
  typeId?: string;
  name: string;
  /** Undefined before the patient has chosen, null for all specialties. */
  specialtyId?: Id | null;
  orderBy?: SortOrder;
};

/**
 * `searching`: a new list is loading. `more`: the next page is loading. `lost` and `moreLost`: that request failed.
 */
type Step = 'searching' | 'lost' | 'more' | 'moreLost' | 'ready';

/**
 * Searches for professionals, page by page. Any change of `wanted` starts a new search and cancels the
 * request in flight.
 */
export function useProfessionalSearch(wanted: Wanted) {
  const [found, setFound] = useState(nothingYet);
  const [step, setStep] = useState<Step>('searching');
  const running = useRef<AbortController>(undefined);
  const asked = useRef(0);

  async function load(page: number) {
    running.current?.abort();
    const request = new AbortController();
    running.current = request;
    asked.current = page;
    setStep(page === 0 ? 'searching' : 'more');
    const token = selectClinicToken(store.getState());
    const answer = await searchProfessionals({ ...wanted, page }, token, request.signal);
    if (request.signal.aborted) return;
    if (answer.kind !== 'accepted') return setStep(page === 0 ? 'lost' : 'moreLost');
    setFound((before) => withPage(before, page, answer.object ?? []));
    setStep('ready');
  }

  const { typeId, name, specialtyId, orderBy } = wanted;
  const begin = useEffectEvent(() => void load(0));
  // biome-ignore lint/correctness/useExhaustiveDependencies: another wish, another search.
  useEffect(() => {
    begin();
    return () => running.current?.abort();
  }, [typeId, name, specialtyId, orderBy]);

  return {
    entries: found.entries,
    step,
    loadMore() {
      if (step === 'ready' && found.hasMore) load(found.nextPage);
    },
    /** Repeats the request that failed. */
    retry: () => void load(asked.current),
  };
}
