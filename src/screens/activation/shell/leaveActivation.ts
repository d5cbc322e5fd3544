import { resetToLogin } from '@/core/navigation';
import { store } from '@/store';
import { resetSignup } from '@/store/slices/signup';
import { forgetActivation } from './activation';

/** Nothing of it stays for whoever uses the phone next, the CPF that a sign-up has left included. */
export function endActivation() {
  forgetActivation();
  store.dispatch(resetSignup());
}

/** Leads to the login, from wherever she is in the activation. */
export function cancelFlow() {
  resetToLogin(['Splash']);
  endActivation();
}
