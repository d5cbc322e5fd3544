import type { ImmediateQueueList, QueueEntry } from '@/core/api/types';
import { store } from '@/store';
import { selectImmediateQueue } from '@/store/slices/firebaseImediateAppointments';
import { immediateEntryOf, isOver, statusOf } from './queueEntry';

/** From then on the queue's news may well be lost. */
const longSilence = 8000;

/** The place in the queue of which the realtime database has told since it said `before`. */
export function placeSince(before: ImmediateQueueList | null): QueueEntry | undefined {
  const list = selectImmediateQueue(store.getState());
  const entry = immediateEntryOf(list);
  if (list === before || statusOf(entry) === undefined || isOver(entry)) return undefined;
  return entry.filaAtendimento ?? {};
}

/** Waits for such a place. Undefined: the database is silent. */
export function newsOfPlace(before: ImmediateQueueList | null): Promise<QueueEntry | undefined> {
  return new Promise((resolve) => {
    function end(place?: QueueEntry) {
      stop();
      clearTimeout(timer);
      resolve(place);
    }
    function look() {
      const place = placeSince(before);
      if (place) end(place);
    }
    const timer = setTimeout(end, longSilence);
    const stop = store.subscribe(look);
    look();
  });
}
