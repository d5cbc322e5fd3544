import { isCalled } from '@/core/navigation';
import { showAlert } from '@/platform/alert';

/**
 * Shows an alert, except during a call or while one rings. It is for the results of requests, which may come when the
 * patient is doing something else.
 */
export const showOutsideCall: typeof showAlert = (alert) => {
  if (!isCalled()) showAlert(alert);
};
