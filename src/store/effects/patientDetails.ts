import { outageAsNoAnswer } from '@/core/api/answer';
import { readPatientDetails } from '@/core/api/patient';
import type { Id } from '@/core/api/types';
import { delay } from '@/core/time/delay';
import { getUserDetails, selectAreDetailsKnown, storeUserDetails } from '../slices/userDetails';
import { type Run, takeLatest } from './runner';

/**
 * Delays (ms) before each attempt to load the patient's record. Without the record, the home screen does not show the
 * way to the care team, and nothing else there would load it.
 */
const delays = [0, 2000, 5000, 15_000];

async function getUserDetailsData(
  { userId, token }: { userId?: Id; token?: string },
  { dispatch, getState, pause }: Run,
) {
  if (userId === undefined) return;
  for (const wait of delays) {
    if (wait > 0) await pause(delay(wait));
    const answer = await pause(readPatientDetails(userId, token));
    // Only a new record replaces the present one, because bookings need its address and phone number.
    if (answer.kind === 'accepted' && answer.object) dispatch(storeUserDetails(answer.object));
    const outcome = outageAsNoAnswer(answer);
    const isLost = outcome.kind === 'unanswered' && !outcome.isCancelled;
    if (!isLost || selectAreDetailsKnown(getState())) return;
  }
}

export const watchPatientDetails = () => takeLatest(getUserDetails, getUserDetailsData);
