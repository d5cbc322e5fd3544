import type { Id, ImmediateQueueList } from '@/core/api/types';
import { immediateEntryOf } from './queueEntry';

/** The place in the queue that she has given up last, by its `idProtocolo`. */
let left: string | undefined;

export function rememberLeftPlace(protocolId: Id) {
  left = String(protocolId);
}

/** The database tells of a cancelled place for a while, and would lead her back into it. */
export const isLeftPlace = (list: ImmediateQueueList | null) =>
  left !== undefined && String(immediateEntryOf(list).filaAtendimento?.idProtocolo) === left;
