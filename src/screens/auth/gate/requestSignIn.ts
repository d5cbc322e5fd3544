import { store } from '@/store';
import {
  type SignInRequest,
  selectIsSignedIn,
  selectIsSignedInByLink,
  selectIsSignInUnanswered,
  selectIsSigningIn,
  signInRequest,
} from '@/store/slices/auth';
import { selectProfiles } from '@/store/slices/user';

/** "refused" also when a link or a sign-out has taken the sign-in's place. */
export type SignInOutcome = 'accepted' | 'refused' | 'unanswered';

/** Signs in and tells what became of it. Whoever was signed in before does not count. */
export function requestSignIn(request: SignInRequest): Promise<SignInOutcome> {
  const before = selectProfiles(store.getState());

  function outcome(): SignInOutcome {
    const state = store.getState();
    if (selectIsSignInUnanswered(state)) return 'unanswered';
    const isOwn = selectIsSignedIn(state) && !selectIsSignedInByLink(state);
    return isOwn && selectProfiles(state) !== before ? 'accepted' : 'refused';
  }

  return new Promise((resolve) => {
    store.dispatch(signInRequest(request));
    const unsubscribe = store.subscribe(() => {
      if (selectIsSigningIn(store.getState())) return;
      unsubscribe();
      resolve(outcome());
    });
  });
}
