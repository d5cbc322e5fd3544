import { resetToLogin } from '@/core/navigation';
import { forgetActivation } from './activation';

/** Leads to the login, from wherever she is in the activation. */
export function cancelFlow() {
  resetToLogin(['Splash']);
  forgetActivation();
}
