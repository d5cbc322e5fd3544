import { useEffect } from 'react';
import { immediateNodeOf, scheduledNodeOf } from '@/flows/queue/queueNodes';
import { type RootState, store } from '@/store';
import { attachmentNotification, selectAttachmentNotification } from '@/store/slices/attachmentNotification';
import {
  selectImmediateQueue,
  setFirebaseImediateAppointments,
} from '@/store/slices/firebaseImediateAppointments';
import {
  selectScheduledQueue,
  setFirebaseScheduleAppointments,
} from '@/store/slices/firebaseScheduleAppointments';
import { type Mirror, mirrorNode } from './mirrorNode';
import { attachmentSummaryOf, immediateQueueOf, scheduledQueueOf } from './nodeValues';

/**
 * Whether a value has changed. After a reconnection the database sends the same values again, which must not
 * re-render anything.
 */
const hasChanged = <Value,>(value: Value, select: (state: RootState) => Value) =>
  JSON.stringify(value) !== JSON.stringify(select(store.getState()));

const immediateQueue: Mirror = {
  pathOf: immediateNodeOf,
  save(value) {
    const list = immediateQueueOf(value);
    if (hasChanged(list, selectImmediateQueue)) store.dispatch(setFirebaseImediateAppointments(list));
  },
};

const scheduledQueue: Mirror = {
  pathOf: scheduledNodeOf,
  save(value) {
    const list = scheduledQueueOf(value);
    if (hasChanged(list, selectScheduledQueue)) store.dispatch(setFirebaseScheduleAppointments(list));
  },
};

const attachments: Mirror = {
  pathOf: (clinicId, patientId) => `anexos/${clinicId}/${patientId}`,
  save(value) {
    const summary = attachmentSummaryOf(value);
    if (summary && hasChanged(summary, selectAttachmentNotification))
      store.dispatch(attachmentNotification(summary));
  },
};

function useMirror(mirror: Mirror) {
  useEffect(() => mirrorNode(mirror), [mirror]);
  return null;
}

const GetFirebaseDataImediateAppointment = () => useMirror(immediateQueue);
const GetFirebaseDataScheduleAppointment = () => useMirror(scheduledQueue);
const GetFirebaseAttachments = () => useMirror(attachments);

/** Copies the realtime nodes of the patient in use into the store. Rendered once, for the whole run. */
export const RealtimeListeners = () => (
  <>
    <GetFirebaseDataImediateAppointment />
    <GetFirebaseDataScheduleAppointment />
    <GetFirebaseAttachments />
  </>
);
