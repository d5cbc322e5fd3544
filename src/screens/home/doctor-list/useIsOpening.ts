import { useIsLate } from 'kairu-app-components/shared';
import { useEffect } from 'react';
import { useAppSelector } from '@/store';
import { selectPatientId } from '@/store/slices/chosenClinic';

const longestWaitMs = 1000;

/** Id of the patient whose home screen was shown last. When they return to it, it shows the stored data at once. */
let lastOpenedFor: number | undefined;

/**
 * True while a home screen that opens for the first time waits for its first answers. Without this wait, each answer
 * would push away the content of the one before.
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
