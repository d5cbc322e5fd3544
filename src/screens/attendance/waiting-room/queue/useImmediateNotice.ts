import { useState } from 'react';
import type { QueueEntry } from '@/core/api/types';
import { noticeFor, type RoomNotice } from '../room/roomNotice';

/** The notice about the latest status, until the patient closes it. */
export function useImmediateNotice(status: string | undefined, queue: QueueEntry) {
  const [told, setTold] = useState<{ status?: string; notice?: RoomNotice }>({});
  if (status !== told.status) {
    setTold({ status, notice: noticeFor(status, queue, told.status === undefined) });
  }
  return { notice: told.notice, close: () => setTold({ status }) };
}
