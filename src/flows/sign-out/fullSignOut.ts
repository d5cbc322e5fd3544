import { isInCall, type RootRoutes, resetToLogin } from '@/core/navigation';
import { endSession } from './endSession';

/**
 * Ends the session and opens the login. Only the screens in `remaining` stay below it. Does nothing and returns false
 * during a call. If the platform can't be reached, it learns of the sign-out later.
 */
export function fullSignOut(remaining: (keyof RootRoutes)[] = []): boolean {
  if (isInCall()) return false;
  endSession();
  resetToLogin(remaining);
  return true;
}
