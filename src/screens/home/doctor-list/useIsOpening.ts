import { useIsLate } from 'kairu-app-components/shared';
import { useEffect } from 'react';
import { useAppSelector } from '@/store';
import { selectPatientId } from '@/store/slices/chosenClinic';

const longestWaitMs = 1000;

/** Whose home has stood once: when she returns, what is known of her stands there at once. */
let lastOpenedFor: number | undefined;

/**
 * True while a home that opens for the first time waits for its first answers. Without that pause each of them would
 * push away what the one before has brought.
 */
export function useIsOpening(isAnswered: boolean) {
  const patientId = useAppSelector(selectPatientId);
  const isAwaited = !isAnswered && lastOpenedFor !== patientId;
  const isOverdue = useIsLate(isAwaited, longestWaitMs);
  const isOpening = isAwaited && !isOverdue;
  useEffect(() => {
    if (!isOpening) lastOpenedFor = patientId;
  }, [isOpening, patientId]);
  return isOpening;
}
