import { type RootRoutes, resetToLogin } from '@/core/navigation';
import { endSession } from './endSession';
import { releaseDevice } from './releaseDevice';

/**
 * Ends the session everywhere and leads to the login, with nothing below it but `remaining`. Answers false,
 * and changes nothing, when the platform could not be reached.
 */
export async function fullSignOut(remaining: (keyof RootRoutes)[] = []) {
  if (!(await releaseDevice())) return false;
  endSession();
  resetToLogin(remaining);
  return true;
}
