import { isConnected } from '@/platform/connectivity';
import { store } from '@/store';
import { modalOut } from '@/store/slices/modal';
import { selectProfiles } from '@/store/slices/user';
import { requestSignIn } from './requestSignIn';
import { type GateResult, passGate, type WayIn } from './sessionGate';

export type Landing =
  | GateResult
  /** The login belongs to several patients, or to none yet. */
  | { kind: 'profileChoice' }
  /** The platform did not sign her in; the store holds its reason. */
  | { kind: 'notSignedIn' };

/** Signs in with what was typed and takes a single patient on through the session gate. */
export async function signInAndEnter(
  email: string,
  password: string,
  wayIn: WayIn = 'signIn',
): Promise<Landing> {
  if (!(await isConnected())) return { kind: 'unreachable' };

  const outcome = await requestSignIn({ email, password, captcha: '' });
  if (outcome === 'refused') return { kind: 'notSignedIn' };
  if (outcome === 'unanswered') {
    // The patient is offered another attempt instead of a message that she could only close.
    store.dispatch(modalOut());
    return { kind: 'unreachable' };
  }

  const [entry, ...others] = selectProfiles(store.getState());
  return entry && others.length === 0 ? passGate({ entry }, wayIn) : { kind: 'profileChoice' };
}
