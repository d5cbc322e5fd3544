import { isInCall, type RootRoutes, resetToLogin } from '@/core/navigation';
import { endSession } from './endSession';

/**
 * Ends the session and leads to the login, with nothing below it but `remaining`. Answers false, and changes nothing,
 * while she is in a call. The platform hears of it later, where it can't be reached.
 */
export function fullSignOut(remaining: (keyof RootRoutes)[] = []): boolean {
  if (isInCall()) return false;
  endSession();
  resetToLogin(remaining);
  return true;
}
