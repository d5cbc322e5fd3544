import { rememberedCredentials } from '@/core/api/credentials';
import { ThemeAssets } from '@/core/brand';
import { t } from '@/core/i18n';
import { requestSignIn } from '@/flows/gate/requestSignIn';
import { decideSecondFactor, prepareDecision } from '@/flows/gate/secondFactor';
import { type GateResult, passGate } from '@/flows/gate/sessionGate';
import { endSession } from '@/flows/sign-out/endSession';
import { type RootState, store } from '@/store';
import { type SignInRequest, selectIsSignedIn, signInEnded } from '@/store/slices/auth';
import { selectClinicId, selectClinicToken } from '@/store/slices/chosenClinic';
import { isConfigured, selectClinicData } from '@/store/slices/clinicConfig';
import { selectChosenEntry, selectProfiles } from '@/store/slices/user';

/** Where a launch leads. */
export type Landing = GateResult | { kind: 'signIn' } | { kind: 'profileChoice' };

/**
 * A patient who is still signed in is signed in anew with what the phone remembers, and then led on as far
 * as the checks allow. Without a connection the app opens with what it has kept.
 *
 * The platform is asked while the logo is still shown. Only then is the patient let in: from that moment on
 * her queue may lead her away.
 */
export async function land(
  screen: SignInRequest,
  logo: Promise<unknown>,
  isStillWanted: () => boolean,
): Promise<Landing> {
  if (!selectIsSignedIn(store.getState())) return { kind: 'signIn' };
  const { login } = await rememberedCredentials.read();
  if (!login) {
    endSession();
    return { kind: 'signIn' };
  }

  const outcome = await signInSilently(screen);
  // A call that she is taking makes the same checks, perhaps for somebody else of the family.
  if (!isStillWanted()) return { kind: 'overtaken' };
  const state = store.getState();
  if (!selectIsSignedIn(state)) return { kind: 'signIn' };
  // Somebody else has come in meanwhile, by a link.
  if (outcome === 'refused') return { kind: 'overtaken' };
  const isOnline = outcome === 'accepted';
  const isChosen = selectClinicId(state) !== undefined && !isAskedAtEachStart(state);
  if (isChosen && (!isOnline || hasNewSession(state))) return enterClinic(isOnline, logo);

  const [first, ...others] = selectProfiles(state);
  const entry = isChosen ? selectChosenEntry(state) : first;
  if (!entry || (!isChosen && others.length > 0)) return { kind: 'profileChoice' };
  await logo;
  return passGate({ entry }, 'startUp');
}

/** The home of "orquilo" leads to no other patient of the family: whoever has picked the wrong one starts anew. */
const isAskedAtEachStart = (state: RootState) =>
  ThemeAssets.appType === 'orquilo' && selectProfiles(state).length > 1;

/** The sign-in has renewed the patient's own session, too, unless the platform has refused or does not check her. */
function hasNewSession(state: RootState) {
  const { token, authorization } = selectChosenEntry(state) ?? {};
  return [token, authorization].includes(selectClinicToken(state));
}

/** A dying connection takes long to fail, and the app can open with what it has kept. */
const patience = 10_000;

async function signInSilently(screen: SignInRequest) {
  const giveUp = () => store.dispatch(signInEnded(t('auth:login.connectionProblem')));
  const timer = setTimeout(giveUp, patience);
  const outcome = await requestSignIn(screen);
  clearTimeout(timer);
  return outcome;
}

/** The clinic decides on a second factor. Offline, it is not even asked where the phone still knows. */
async function enterClinic(isOnline: boolean, logo: Promise<unknown>): Promise<Landing> {
  const state = store.getState();
  if (ThemeAssets.appType !== 'orquilo' && (isOnline || !isConfigured(selectClinicData(state)))) {
    const outcome = await prepareDecision();
    if (outcome !== 'ready') return { kind: outcome };
  }
  await logo;
  return decideSecondFactor();
}
