import type { ImmediateQueueList, QueueEntry } from '@/core/api/types';
import { store } from '@/store';
import { selectImmediateQueue } from '@/store/slices/firebaseImediateAppointments';
import { immediateEntryOf, isOver, statusOf } from './queueEntry';

/** How long (ms) to wait for the database to report a new place in the queue. */
const timeLimit = 8000;

/** The patient's place in the queue, if the realtime database has reported one since the state `before`. */
export function newPlaceSince(before: ImmediateQueueList | null): QueueEntry | undefined {
  const list = selectImmediateQueue(store.getState());
  const entry = immediateEntryOf(list);
  if (list === before || statusOf(entry) === undefined || isOver(entry)) return undefined;
  return entry.filaAtendimento ?? {};
}

/** Waits until `newPlaceSince` finds a place. Resolves to undefined if the database does not report one in time. */
export function waitForPlace(before: ImmediateQueueList | null): Promise<QueueEntry | undefined> {
  return new Promise((resolve) => {
    function end(place?: QueueEntry) {
      stop();
      clearTimeout(timer);
      resolve(place);
    }
    function look() {
      const place = newPlaceSince(before);
      if (place) end(place);
    }
    const timer = setTimeout(end, timeLimit);
    const stop = store.subscribe(look);
    look();
  });
}
