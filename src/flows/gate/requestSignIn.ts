import { store } from '@/store';
import {
  type SignInRequest,
  selectIsSignedIn,
  selectIsSignedInByLink,
  selectIsSignInUnanswered,
  selectIsSigningIn,
  signInEnded,
  signInRequest,
  signInToken,
} from '@/store/slices/auth';
import { selectProfiles } from '@/store/slices/user';

/** The outcome is also "refused" if a link or a sign-out has replaced this sign-in. */
type SignInOutcome = 'accepted' | 'refused' | 'unanswered';

export const requestSignIn = (request: SignInRequest) => dispatchAndWait(signInRequest(request), false);

/** Signs in with the token of a mailed link. */
export const requestLinkSignIn = (token: string) => dispatchAndWait(signInToken({ token }), true);

/**
 * Cancels a sign-in that was requested for a patient who is signed in. The patient stays signed in, even if the
 * platform refuses the sign-in later.
 */
export function cancelSilentSignIn() {
  const state = store.getState();
  if (selectIsSignedIn(state) && selectIsSigningIn(state)) store.dispatch(signInEnded());
}

/** Dispatches a sign-in and resolves to its outcome. A session from before does not count as success. */
function dispatchAndWait(
  request: ReturnType<typeof signInRequest | typeof signInToken>,
  isByLink: boolean,
): Promise<SignInOutcome> {
  const before = selectProfiles(store.getState());

  function outcome(): SignInOutcome {
    const state = store.getState();
    if (selectIsSignInUnanswered(state)) return 'unanswered';
    const isOwn = selectIsSignedIn(state) && selectIsSignedInByLink(state) === isByLink;
    return isOwn && selectProfiles(state) !== before ? 'accepted' : 'refused';
  }

  return new Promise((resolve) => {
    store.dispatch(request);
    const unsubscribe = store.subscribe(() => {
      if (selectIsSigningIn(store.getState())) return;
      unsubscribe();
      resolve(outcome());
    });
  });
}
