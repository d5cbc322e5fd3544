import { rememberedCredentials } from '@/core/api/credentials';
import { ThemeAssets } from '@/core/brand';
import { t } from '@/core/i18n';
import { requestSignIn } from '@/flows/gate/requestSignIn';
import { decideSecondFactor, prepareSecondFactor } from '@/flows/gate/secondFactor';
import { type GateResult, passGate } from '@/flows/gate/sessionGate';
import { endSession } from '@/flows/sign-out/endSession';
import { type RootState, store } from '@/store';
import { type SignInRequest, selectIsSignedIn, signInEnded } from '@/store/slices/auth';
import { selectClinicId, selectClinicToken } from '@/store/slices/chosenClinic';
import { isConfigured, selectClinicData } from '@/store/slices/clinicConfig';
import { selectChosenEntry, selectProfiles } from '@/store/slices/user';

/** The result of a launch: the screen that follows the splash screen. */
export type LaunchResult = GateResult | { kind: 'signIn' } | { kind: 'profileChoice' };

/**
 * Finds out which screen follows the splash screen. A patient who is still signed in is signed in again with the
 * saved login, and then has to pass the same checks as after a sign-in. Without a connection, the app opens with the
 * saved data.
 *
 * The requests run while the logo is shown, but the patient gets in only afterwards: from then on, the queue watcher
 * may open another screen.
 */
export async function launch(
  screen: SignInRequest,
  logo: Promise<unknown>,
  isCurrent: () => boolean,
): Promise<LaunchResult> {
  if (!selectIsSignedIn(store.getState())) return { kind: 'signIn' };
  const { login } = await rememberedCredentials.read();
  if (!login) {
    endSession();
    return { kind: 'signIn' };
  }

  const outcome = await signInSilently(screen);
  // The patient may be answering a call, which runs the same checks, perhaps for another family member.
  if (!isCurrent()) return { kind: 'overtaken' };
  const state = store.getState();
  if (!selectIsSignedIn(state)) return { kind: 'signIn' };
  // The patient is signed in although this sign-in was refused: a link has signed in another family member meanwhile.
  if (outcome === 'refused') return { kind: 'overtaken' };
  const isOnline = outcome === 'accepted';
  const isChosen = selectClinicId(state) !== undefined && !choosesPatientAtEachStart(state);
  if (isChosen && (!isOnline || hasNewSession(state))) return enterClinic(isOnline, logo, isCurrent);

  const [first, ...others] = selectProfiles(state);
  const entry = isChosen ? selectChosenEntry(state) : first;
  if (!entry || (!isChosen && others.length > 0)) return { kind: 'profileChoice' };
  await logo;
  return isCurrent() ? passGate({ entry }, 'startUp') : { kind: 'overtaken' };
}

/** The home screen of "orquilo" offers no change of profile. A family therefore chooses the patient at each start. */
const choosesPatientAtEachStart = (state: RootState) =>
  ThemeAssets.appType === 'orquilo' && selectProfiles(state).length > 1;

/**
 * Whether the sign-in has also renewed the session of the patient in use. It has not if the platform has refused that
 * or does not check this patient.
 */
function hasNewSession(state: RootState) {
  const { token, authorization } = selectChosenEntry(state) ?? {};
  return [token, authorization].includes(selectClinicToken(state));
}

/**
 * How long (ms) the sign-in may take. A failing connection is slow to report an error, and the app can open with
 * the saved data.
 */
const timeLimit = 10_000;

async function signInSilently(screen: SignInRequest) {
  const giveUp = () => store.dispatch(signInEnded(t('auth:login.connectionProblem')));
  const timer = setTimeout(giveUp, timeLimit);
  const outcome = await requestSignIn(screen);
  clearTimeout(timer);
  return outcome;
}

/**
 * Lets the patient in. The clinic decides whether a second factor is needed. Offline, the saved configuration
 * decides, and is requested only if there is none.
 */
async function enterClinic(
  isOnline: boolean,
  logo: Promise<unknown>,
  isCurrent: () => boolean,
): Promise<LaunchResult> {
  const state = store.getState();
  if (ThemeAssets.appType !== 'orquilo' && (isOnline || !isConfigured(selectClinicData(state)))) {
    const outcome = await prepareSecondFactor();
    if (outcome !== 'ready') return { kind: outcome };
  }
  await logo;
  return isCurrent() ? decideSecondFactor() : { kind: 'overtaken' };
}
