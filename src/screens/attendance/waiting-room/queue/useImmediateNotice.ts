import { useState } from 'react';
import type { QueueEntry } from '@/core/api/types';
import { noticeFor, type RoomNotice } from '../room/roomNotice';

/** The notice about the latest status, until the patient closes it. */
export function useImmediateNotice(status: string | undefined, queue: QueueEntry) {
  const [latest, setLatest] = useState<{ status?: string; notice?: RoomNotice }>({});
  if (status !== latest.status) {
    setLatest({ status, notice: noticeFor(status, queue, latest.status === undefined) });
  }
  return { notice: latest.notice, close: () => setLatest({ status }) };
}
