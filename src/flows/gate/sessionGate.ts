import type { Judge } from '@/core/api/answer';
import { isPatient } from '@/core/api/isPatient';
import { checkToken } from '@/core/api/profile';
import { checkTerms } from '@/core/api/terms';
import type { ChosenProfile, ProfileEntry } from '@/core/api/types';
import { ThemeAssets } from '@/core/brand';
import { delay } from '@/core/time/delay';
import { store } from '@/store';
import { logCustomEvent } from '@/store/analytics';
import { loadClinicConfig } from '@/store/effects';
import { selectIsSignedIn, signInSetTokenUserOfMultiprofile, signInSuccess } from '@/store/slices/auth';
import { chosenClinicc, selectClinicToken, selectPatientId } from '@/store/slices/chosenClinic';
import { getClinicConfig, isConfigured, selectClinicData } from '@/store/slices/clinicConfig';
import { selectProfiles, signedInUserOf } from '@/store/slices/user';
import { newestRun } from '../loading/newestRun';
import { decideSecondFactor } from './secondFactor';

/** What the checks between a sign-in and the home have led to. */
export type GateResult =
  | { kind: 'home' }
  | { kind: 'secondFactor' }
  /** The clinic's terms are still to be accepted. */
  | { kind: 'terms'; clinic: ChosenProfile; clinicToken?: string }
  /** `isSessionOver`: the platform no longer knows the session, and another attempt would end the same. */
  | { kind: 'refused'; msg?: string; isSessionOver: boolean }
  /** No answer came. That is no refusal: the patient may try again. */
  | { kind: 'unreachable' }
  /** A newer pick or a sign-out has taken over; there is nothing left to do. */
  | { kind: 'overtaken' };

/** What the ways into the gate do differently. */
type Way = {
  judge: Judge;
  hasTermsCheck: boolean;
  /** The picked profile becomes the signed-in user, which it was not before. */
  setsUser: boolean;
  /** How long the patient sees the choice confirmed before the next screen. */
  settle: number;
  event?: (entry: ProfileEntry) => string;
};

const ways = {
  signIn: {
    judge: 'http',
    hasTermsCheck: true,
    setsUser: false,
    settle: 0,
    event: ({ usuario }) => (usuario?.clinica?.id === 1 ? 'paciente_corporate' : 'paciente_operadoras'),
  },
  profileChoice: {
    judge: 'envelope',
    hasTermsCheck: true,
    setsUser: true,
    settle: 2000,
    event: ({ usuario }) => `Pac_MultiPerfil_${usuario?.clinica?.produto}`,
  },
  termsAccepted: { judge: 'http', hasTermsCheck: false, setsUser: false, settle: 600 },
  startUp: { judge: 'http', hasTermsCheck: true, setsUser: false, settle: 0 },
  link: { judge: 'envelope', hasTermsCheck: true, setsUser: false, settle: 0 },
} satisfies Record<string, Way>;

export type WayIn = keyof typeof ways;

export type Candidate = {
  entry?: ProfileEntry;
  /** Stands in for the entry's own token where the caller was given one. */
  token?: string;
  /** What an earlier check said of this patient. */
  clinic?: ChosenProfile;
};

const begin = newestRun();

/** The patient in use stays so, whoever was about to take her place. */
export const keepPatient = () => void begin();

/**
 * The checks between a sign-in and the home: is the session good, are the clinic's terms accepted, does the
 * clinic want a second factor. One run at a time: a newer one ends those before it.
 */
export async function passGate(candidate: Candidate, wayIn: WayIn): Promise<GateResult> {
  const isNewest = begin();
  const isOvertaken = () => !isNewest() || !selectIsSignedIn(store.getState());
  const way: Way = ways[wayIn];
  const { entry = {}, clinic } = candidate;
  const given = candidate.token ?? entry.token;
  const isInUse = given === selectClinicToken(store.getState());

  if (ThemeAssets.appType === 'orquilo') return enterUnchecked(candidate, wayIn);

  const check = await checkToken(given, way.judge);
  if (isOvertaken()) return { kind: 'overtaken' };
  if (check.kind === 'unanswered') return { kind: 'unreachable' };

  // The check may have renewed the session of the patient in use.
  const token = isInUse ? selectClinicToken(store.getState()) : given;
  const refusal = { kind: 'refused', msg: check.msg, isSessionOver: check.kind === 'unauthorized' } as const;
  // Patients of this origin have no token that the check would know, but a session of theirs can still be over.
  const isExempt = wayIn === 'termsAccepted' && entry.usuario?.origin === 'OQ' && check.kind === 'refused';
  const isPass = check.kind === 'accepted' || isExempt;
  const profile = (check.kind === 'accepted' && check.object) || clinic;
  const expected = entry.usuario?.paciente?.id ?? clinic?.idDoPaciente;
  if (!isPass || !profile || !isPatient(profile.idDoPaciente, expected)) return refusal;

  store.dispatch(signInSetTokenUserOfMultiprofile({ token }));
  if (way.setsUser) setUser(entry, token);

  if (way.hasTermsCheck) {
    const terms = await checkTerms(token);
    if (isOvertaken()) return { kind: 'overtaken' };
    if (terms.kind === 'unanswered') return { kind: 'unreachable' };
    if (terms.kind === 'unauthorized') return { kind: 'refused', msg: terms.msg, isSessionOver: true };
    if (terms.kind === 'open') return { kind: 'terms', clinic: profile, clinicToken: token };
  }

  // Until the pause is over she can still go back, and stays who she was.
  await delay(way.settle);
  if (isOvertaken()) return { kind: 'overtaken' };

  // At the start of the app, an outage keeps nobody out whose clinic is still known.
  const wasIn = wayIn === 'startUp' && isPatient(profile.idDoPaciente, selectPatientId(store.getState()));
  store.dispatch(chosenClinicc(profile, token));
  const outcome = await loadClinicConfig(token ?? '');
  if (isOvertaken() || outcome === 'overtaken') return { kind: 'overtaken' };
  const isDecidable = outcome === 'loaded' || (wasIn && isConfigured(selectClinicData(store.getState())));
  if (!isDecidable) return { kind: 'unreachable' };

  if (way.event) logCustomEvent(way.event(entry));
  return decideSecondFactor(wayIn === 'link');
}

function setUser(entry: ProfileEntry, token?: string) {
  const multiUser = selectProfiles(store.getState());
  const user = signedInUserOf(entry);
  store.dispatch(signInSuccess({ token, user, multiUserLength: multiUser.length, multiUser }));
}

/** "orquilo" has neither these checks nor a clinic configuration: whoever has signed in gets in. */
function enterUnchecked({ entry = {}, token, clinic }: Candidate, wayIn: WayIn): GateResult {
  const session = entry.authorization ?? token ?? entry.token;
  store.dispatch(signInSetTokenUserOfMultiprofile({ token: session }));
  if (ways[wayIn].setsUser) setUser(entry, session);
  store.dispatch(chosenClinicc(entry.usuario ?? clinic, session));
  store.dispatch(getClinicConfig(session));
  const isDecided = wayIn === 'startUp' || wayIn === 'link';
  return isDecided ? decideSecondFactor(wayIn === 'link') : { kind: 'home' };
}
