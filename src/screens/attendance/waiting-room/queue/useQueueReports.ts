import { useEffect, useEffectEvent } from 'react';
import type { QueueEntry } from '@/core/api/types';
import { useAppDispatch } from '@/store';
import { logCustomEvent } from '@/store/analytics';
import { storeQueue } from '@/store/slices/queue';

/** Stores the queue entry for the screens that follow, and reports to analytics how the patient joined the queue. */
export function useQueueReports(queue: QueueEntry, status: string | undefined) {
  const dispatch = useAppDispatch();
  const storeEntry = useEffectEvent(() => dispatch(storeQueue(queue)));
  useEffect(() => {
    if (status) storeEntry();
  }, [status]);

  const isKnown = queue.status !== undefined;
  const { idPreFila } = queue;
  useEffect(() => {
    if (!isKnown) return;
    logCustomEvent(idPreFila === undefined ? 'entrar_na_sala_imediato_t' : 'entrar_sala_espera_sem_pref_t');
  }, [isKnown, idPreFila]);
}
