import { delay } from '@/core/time/delay';
import { isWaiting } from '@/flows/queue/isWaiting';
import { immediateNodeOf, scheduledNodeOf } from '@/flows/queue/queueNodes';
import { firebaseApp } from '@/platform/realtime';
import { store } from '@/store';
import { selectIsSignedIn } from '@/store/slices/auth';
import { selectClinicId, selectPatientId } from '@/store/slices/chosenClinic';
import { immediateQueueOf, scheduledQueueOf } from './nodeValues';

/** How long (ms) to wait for the database, which may be out of reach. */
const longestWait = 5000;

/**
 * Reads from the database whether the signed-in patient is waiting for a professional. The store does not contain
 * that yet when the app has just started. The answer is not stored, because it would open the waiting room at once.
 */
export async function readIsWaiting(): Promise<boolean> {
  const state = store.getState();
  const patient = [selectClinicId(state), selectPatientId(state)] as const;
  if (!selectIsSignedIn(state) || patient.includes(undefined)) return false;
  const [immediate, scheduled] = await Promise.all([
    readNode(immediateNodeOf(...patient)),
    readNode(scheduledNodeOf(...patient)),
  ]);
  return isWaiting(immediateQueueOf(immediate), scheduledQueueOf(scheduled));
}

/** The current value of a node. Null if it is empty or the database doesn't answer. */
async function readNode(path: string): Promise<unknown> {
  let stop = () => {};
  const answer = new Promise((resolve) => {
    stop = firebaseApp.watchValue(path, resolve);
  });
  const value = await Promise.race([answer, delay(longestWait, null)]);
  stop();
  return value;
}
