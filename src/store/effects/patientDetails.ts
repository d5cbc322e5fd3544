import { resultOf } from '@/core/api/answer';
import { readPatientDetails } from '@/core/api/patient';
import type { Id } from '@/core/api/types';
import { getUserDetails, storeUserDetails } from '../slices/userDetails';
import { newestWins, type Run } from './runner';

async function getUserDetailsData(
  { userId, token }: { userId?: Id; token?: string },
  { dispatch, pause }: Run,
) {
  if (userId === undefined) return;
  const details = resultOf(await pause(readPatientDetails(userId, token)));
  if (details !== undefined) dispatch(storeUserDetails(details));
}

export const watchPatientDetails = () => newestWins(getUserDetails, getUserDetailsData);
