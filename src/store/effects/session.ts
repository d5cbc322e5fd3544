import type { UnknownAction } from '@reduxjs/toolkit';
import { isOutage } from '@/core/api/answer';
import { rememberedCredentials } from '@/core/api/credentials';
import { entryOf, isPatient } from '@/core/api/isPatient';
import { checkNewToken, profilesOf, signIn, signInByLink } from '@/core/api/signIn';
import { ThemeAssets } from '@/core/brand';
import { t } from '@/core/i18n';
import { isInCall, navigate } from '@/core/navigation';
import { finishInBackground } from '@/platform/backgroundWindow';
import {
  type SignInRequest,
  sessionEnded,
  signFailure,
  signInEnded,
  signInRequest,
  signInSetTokenUserOfMultiprofile,
  signInSuccess,
  signInSuccessToken,
  signInToken,
  signOut,
} from '../slices/auth';
import { chosenClinicc, resetChosenClinicc, selectPatientId } from '../slices/chosenClinic';
import { getClinicConfig } from '../slices/clinicConfig';
import { modalIn } from '../slices/modal';
import { signedInUserOf } from '../slices/user';
import { newestWins, type Run } from './runner';

/** Signs in with what was typed, or silently with what is remembered. */
async function signInWorker(request: SignInRequest, run: Run) {
  const { dispatch, getState, pause } = run;
  const remembered = await pause(rememberedCredentials.read());
  const login = request.email || remembered.login;
  const password = request.password || remembered.password;

  const answer = await pause(finishInBackground(() => signIn({ login, password })));
  if (answer.kind === 'unanswered') return connectionFailed(request, run);
  // A server error refuses nobody, unless it gives a reason to someone who has typed her login.
  if (isOutage(answer) && !(request.email && answer.msg)) return connectionFailed(request, run);
  const profiles = answer.kind === 'accepted' ? profilesOf(answer) : [];
  // Whoever has typed her login can try another; nobody else is signed out by what can't be read.
  if (!profiles && !request.email) return connectionFailed(request, run);
  const [first] = profiles ?? [];
  if (!profiles || !first) return refused(answer.msg, request, run);
  if (login && password) await pause(rememberedCredentials.remember(login, password));

  const patientId = selectPatientId(getState());
  const chosen = request.navigation && entryOf(profiles, patientId);
  if (ThemeAssets.appType !== 'orquilo' && chosen?.token) {
    const check = await pause(checkNewToken(chosen.token));
    if (check.kind === 'unanswered') return connectionFailed(request, run);
    if (check.kind === 'unauthorized') return refused(check.msg, request, run);
    // Meanwhile a call may have brought in somebody else of the family.
    if (check.kind === 'accepted' && isPatient(check.object?.idDoPaciente, selectPatientId(getState()))) {
      dispatch(chosenClinicc(check.object, chosen.token));
      dispatch(getClinicConfig(chosen.token));
    }
  }

  // After a sign-in with another login, the patient chosen before is not one of its own.
  if (patientId !== undefined && !entryOf(profiles, patientId)) dispatch(resetChosenClinicc());
  dispatch(
    signInSuccess({
      token: ThemeAssets.appType === 'orquilo' ? first.authorization : first.token,
      user: signedInUserOf(first),
      multiUserLength: profiles.length,
      multiUser: profiles,
    }),
  );
}

const screenOf = ({ navigationState }: SignInRequest) => navigationState?.routes[navigationState.index]?.name;

/** Only a refusal forgets the login. */
function refused(msg: string | undefined, request: SignInRequest, { dispatch }: Run) {
  rememberedCredentials.forget();
  // Her call goes on. Once she leaves it, the end of the session leads her to the login.
  if (!request.email && isInCall()) {
    dispatch(signInEnded());
    dispatch(sessionEnded({ msg }));
    return;
  }
  dispatch(modalIn());
  dispatch(signFailure({ msg }));
  const screen = screenOf(request);
  if (!screen || screen === 'Login') return;
  dispatch(resetChosenClinicc());
  request.navigation?.replace('Auth', { screen: 'Login' });
}

/** Whoever was signed in stays so, and can go on with what the phone has kept. */
function connectionFailed(request: SignInRequest, { dispatch }: Run) {
  // The splash has no place for the message; raised there, it would surface screens later.
  if (screenOf(request) !== 'Splash') dispatch(modalIn());
  dispatch(signInEnded(t('auth:login.connectionProblem')));
}

/** Signs in with the token of a mailed link. */
async function signInTokenWorker({ token: tokenId }: { token: string }, { dispatch, pause }: Run) {
  const answer = await pause(signInByLink(tokenId));
  if (answer.kind === 'accepted') {
    const { token, user, profiles } = answer;
    dispatch(signInSetTokenUserOfMultiprofile({ token }));
    dispatch(signInSuccessToken({ token, user, multiUserLength: profiles.length, multiUser: profiles }));
    return;
  }
  navigate('Auth', { screen: 'Login' });
  dispatch(modalIn());
  if (answer.kind === 'unanswered') dispatch(signInEnded(t('auth:login.connectionProblem')));
  else dispatch(signFailure({ msg: answer.msg }));
}

/** Two sign-ins that ended side by side would mix the records of two people. */
const endsSignIn = (other: { match(action: UnknownAction): boolean }) => (action: UnknownAction) =>
  signOut.match(action) || signInEnded.match(action) || other.match(action);

export function watchSession() {
  const onFailure = ({ dispatch }: Run) => void dispatch(signInEnded(t('auth:login.connectionProblem')));
  newestWins(signInRequest, signInWorker, { isEnd: endsSignIn(signInToken), onFailure });
  newestWins(signInToken, signInTokenWorker, { isEnd: endsSignIn(signInRequest), onFailure });
  newestWins(signOut, async () => void rememberedCredentials.forget(), { isEnd: () => false });
}
