import { readPatientDetails } from '@/core/api/patient';
import type { Id } from '@/core/api/types';
import { getUserDetails, storeUserDetails } from '../slices/userDetails';
import { newestWins, type Run } from './runner';

async function getUserDetailsData(
  { userId, token }: { userId?: Id; token?: string },
  { dispatch, pause }: Run,
) {
  if (userId === undefined) return;
  const answer = await pause(readPatientDetails(userId, token));
  // Only a record takes a record's place: bookings carry her address and phone.
  if (answer.kind === 'accepted' && answer.object) dispatch(storeUserDetails(answer.object));
}

export const watchPatientDetails = () => newestWins(getUserDetails, getUserDetailsData);
