import { useEffect, useState } from 'react';
import { scheduledNodeOf } from '@/flows/queue/queueNodes';
import { firebaseApp } from '@/platform/realtime';
import { useAppSelector } from '@/store';
import { selectClinicId, selectPatientId } from '@/store/slices/chosenClinic';
import { selectScheduledQueue } from '@/store/slices/firebaseScheduleAppointments';

/**
 * The ids of the appointments in today's queue. Subscribes to the database itself, because the store receives the ids
 * only seconds after the home screen has opened. A card that appears so late would push away what the patient is
 * about to tap. Set `isNeeded` to false if there is no card to show.
 */
export function useQueuedToday(isNeeded: boolean): Set<string> | undefined {
  const clinicId = useAppSelector(selectClinicId);
  const patientId = useAppSelector(selectPatientId);
  const stored = useAppSelector(selectScheduledQueue);
  const [received, setReceived] = useState<{ path: string; ids: string[] }>();

  const isKnown = clinicId !== undefined && patientId !== undefined;
  const path = isNeeded && isKnown ? scheduledNodeOf(clinicId, patientId) : undefined;
  useEffect(() => {
    if (!path) return;
    return firebaseApp.watchValue(path, (value) => setReceived({ path, ids: Object.keys(value ?? {}) }));
  }, [path]);

  const ids = received && received.path === path ? received.ids : stored?.map(([id]) => id);
  return ids && new Set(ids);
}
