import { useEffect, useState } from 'react';
import { scheduledNodeOf } from '@/flows/queue/queueNodes';
import { firebaseApp } from '@/platform/realtime';
import { useAppSelector } from '@/store';
import { selectClinicId, selectPatientId } from '@/store/slices/chosenClinic';
import { selectScheduledQueue } from '@/store/slices/firebaseScheduleAppointments';

/**
 * The ids of the booked attendances in the queue of the day. The store hears of them only seconds after the home
 * stands; then a card for one would push away what the patient is about to tap. `isAwaited`: a card waits for it.
 */
export function useQueuedToday(isAwaited: boolean): Set<string> | undefined {
  const clinicId = useAppSelector(selectClinicId);
  const patientId = useAppSelector(selectPatientId);
  const stored = useAppSelector(selectScheduledQueue);
  const [heard, setHeard] = useState<{ path: string; ids: string[] }>();

  const isKnown = clinicId !== undefined && patientId !== undefined;
  const path = isAwaited && isKnown ? scheduledNodeOf(clinicId, patientId) : undefined;
  useEffect(() => {
    if (!path) return;
    return firebaseApp.watchValue(path, (value) => setHeard({ path, ids: Object.keys(value ?? {}) }));
  }, [path]);

  const ids = heard && heard.path === path ? heard.ids : stored?.map(([id]) => id);
  return ids && new Set(ids);
}
