import { resetToLogin } from '@/core/navigation';
import { store } from '@/store';
import { resetSignup } from '@/store/slices/signup';

/** Leads to the sign-in. Nothing that was told stays: the next one to create an account may be somebody else. */
export function leaveSignUp() {
  resetToLogin(['Splash']);
  store.dispatch(resetSignup());
}
