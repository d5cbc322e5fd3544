import { isCalled } from '@/core/navigation';
import { showAlert } from '@/platform/alert';

/** For what became of a request while the patient did something else: nothing of it may lie over a call, nor over one that rings. */
export const showOutsideCall: typeof showAlert = (alert) => {
  if (!isCalled()) showAlert(alert);
};
