import { t } from '@/core/i18n';
import { isInCall, type RootRoutes, resetToLogin } from '@/core/navigation';
import { releaseDevice } from '@/flows/device/releaseDevice';
import { showAlert } from '@/platform/alert';
import { endSession } from './endSession';

/**
 * Ends the session everywhere and leads to the login, with nothing below it but `remaining`. Answers false,
 * and changes nothing, when the platform could not be reached; the patient is told. Nor does it throw her out
 * of a call that she has entered while the platform took its time.
 */
export async function fullSignOut(remaining: (keyof RootRoutes)[] = []) {
  if (!(await releaseDevice())) {
    showAlert({ title: t('auth:login.connectionProblem') });
    return false;
  }
  if (isInCall()) return false;
  endSession();
  resetToLogin(remaining);
  return true;
}
