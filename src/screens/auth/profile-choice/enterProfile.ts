import { rememberedCredentials } from '@/core/api/credentials';
import { entryOf } from '@/core/api/isPatient';
import type { ProfileEntry } from '@/core/api/types';
import { requestSignIn } from '@/flows/gate/requestSignIn';
import { type GateResult, keepPatient, passGate } from '@/flows/gate/sessionGate';
import { newestRun } from '@/flows/loading/newestRun';
import { fullSignOut } from '@/flows/sign-out/fullSignOut';
import { store } from '@/store';
import { selectIsSigningIn, signInEnded } from '@/store/slices/auth';
import { modalIn, modalOut } from '@/store/slices/modal';
import { selectProfiles } from '@/store/slices/user';

const begin = newestRun();

/** Takes one of the login's patients through the session gate. The last one chosen wins. */
export async function enterProfile(entry: ProfileEntry): Promise<GateResult> {
  const isNewest = begin();
  // Ending later, a silent sign-in would bring back the patient in use until now.
  if (selectIsSigningIn(store.getState())) store.dispatch(signInEnded());

  const result = await passGate({ entry }, 'profileChoice');
  if (result.kind !== 'refused' || !result.isSessionOver) return result;

  // An app that has been open for days still lists the sessions of its last sign-in.
  const { password } = await rememberedCredentials.read();
  if (!isNewest()) return { kind: 'overtaken' };
  if (!password) return result;
  const outcome = await requestSignIn({});
  if (!isNewest()) return { kind: 'overtaken' };
  if (outcome === 'unanswered') {
    store.dispatch(modalOut());
    return { kind: 'unreachable' };
  }
  const renewed = entryOf(selectProfiles(store.getState()), entry.usuario?.paciente?.id);
  return outcome === 'accepted' && renewed ? passGate({ entry: renewed }, 'profileChoice') : result;
}

/** The patient in use stays so, unless the choice has already put another one in her place. */
export function endChoice() {
  begin();
  keepPatient();
}

const readingTime = 2000;

/** Says that the session is over and leads to the login, unless another choice or sign-in has begun by then. */
export function signOutAfterNotice() {
  const isNewest = begin();
  const profiles = selectProfiles(store.getState());
  store.dispatch(modalIn());
  setTimeout(() => {
    const state = store.getState();
    if (!isNewest() || selectIsSigningIn(state) || selectProfiles(state) !== profiles) return;
    fullSignOut(['Splash']);
  }, readingTime);
}
