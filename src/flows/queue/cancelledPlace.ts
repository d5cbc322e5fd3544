import type { Id, ImmediateQueueList } from '@/core/api/types';
import { immediateEntryOf } from './queueEntry';

/** The `idProtocolo` of the place in the queue that the patient has cancelled last. */
let cancelledId: string | undefined;

export function rememberCancelledPlace(protocolId: Id) {
  cancelledId = String(protocolId);
}

/**
 * Whether the queue still contains the cancelled place. The database reports it for a while, and it would lead the
 * patient back into the waiting room.
 */
export const isCancelledPlace = (list: ImmediateQueueList | null) =>
  cancelledId !== undefined && String(immediateEntryOf(list).filaAtendimento?.idProtocolo) === cancelledId;
