import { isConnected } from '@/platform/connectivity';
import { store } from '@/store';
import { modalOut } from '@/store/slices/modal';
import { selectProfiles } from '@/store/slices/user';
import { requestSignIn } from './requestSignIn';
import { type GateResult, passGate, type WayIn } from './sessionGate';

export type EntryResult =
  | GateResult
  /** The login belongs to several patients, or to none yet. */
  | { kind: 'profileChoice' }
  /** The platform has refused the sign-in. The store contains the reason. */
  | { kind: 'notSignedIn' };

/**
 * Signs in with the typed login. If it belongs to a single patient, that patient then passes through
 * the session gate.
 */
export async function signInAndEnter(
  email: string,
  password: string,
  wayIn: WayIn = 'signIn',
): Promise<EntryResult> {
  if (!(await isConnected())) return { kind: 'unreachable' };

  const outcome = await requestSignIn({ email, password, captcha: '' });
  if (outcome === 'refused') return { kind: 'notSignedIn' };
  if (outcome === 'unanswered') {
    // Hides the store's message, which has no button to retry. The caller offers that instead.
    store.dispatch(modalOut());
    return { kind: 'unreachable' };
  }

  const [entry, ...others] = selectProfiles(store.getState());
  return entry && others.length === 0 ? passGate({ entry }, wayIn) : { kind: 'profileChoice' };
}
