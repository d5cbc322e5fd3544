import { useState } from 'react';
import type { QueueEntry } from '@/core/api/types';
import { isProfessionalLate } from '../room/roomNotice';

/** Whether the professional of a booked consultation has been late in this visit, and whether she has read so. */
export function useDelay(status: string | undefined, queue: QueueEntry) {
  const [isLate, setIsLate] = useState(false);
  const [isRead, setIsRead] = useState(false);
  if (!isLate && isProfessionalLate(status, queue)) setIsLate(true);
  return { isLate, isNews: isLate && !isRead, close: () => setIsRead(true) };
}
