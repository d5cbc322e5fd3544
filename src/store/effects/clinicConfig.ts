import { resultOf } from '@/core/api/answer';
import { readClinicConfig } from '@/core/api/clinic';
import { isSamePatient } from '@/core/api/isSamePatient';
import type { ClinicData, ServiceKey, ServiceRecord } from '@/core/api/types';
import { ThemeAssets } from '@/core/brand';
import type { RootState } from '../rootReducer';
import { signOut } from '../slices/auth';
import { selectClinicToken, selectPatientId } from '../slices/chosenClinic';
import {
  getClinicConfig,
  isConfigured,
  selectClinicData,
  storeClinicConfig,
  storeClinicServices,
} from '../slices/clinicConfig';
import { selectProfiles } from '../slices/user';
import { dispatch, type Run, takeLatest } from './runner';

/**
 * The clinic's own services. The home screen also offers its partner's, in another order: `core/codes/services.ts`.
 */
const ownServiceKeys: ServiceKey[] = [
  'servicoMedico',
  'servicoEnfermagem',
  'servicoPsicologia',
  'servicoNutricao',
  'servicoDentista',
  'servicoFisioterapeuta',
  'servicoFonoaudiologo',
  'servicoAssistenteSocial',
  'servicoOrientacaoAcademica',
  'servicoHealthCoach',
];

export const filterActiveServices = (clinicData?: ClinicData | null): ServiceRecord[] =>
  ownServiceKeys.flatMap((key) => {
    const service = clinicData?.[key];
    return service?.habilitado === true ? [service] : [];
  });

/** "overtaken": the patient has signed out or changed, or the configuration of another clinic is being loaded. */
export type ClinicConfigOutcome = 'loaded' | 'failed' | 'overtaken';

/** The calls of `loadClinicConfig` that have no outcome yet. */
let waiting: { token: string; resolve(outcome: ClinicConfigOutcome): void }[] = [];

/** Loads the configuration of the clinic that a session token belongs to. Resolves to the outcome. */
export const loadClinicConfig = (token: string) =>
  new Promise<ClinicConfigOutcome>((resolve) => {
    waiting.push({ token, resolve });
    dispatch(getClinicConfig(token));
  });

function settle(outcome: ClinicConfigOutcome, matches: (token: string) => boolean = () => true) {
  const matching = waiting.filter(({ token }) => matches(token));
  waiting = waiting.filter((other) => !matching.includes(other));
  for (const { resolve } of matching) resolve(outcome);
}

async function getClinicData({ token = '' }: { token?: string }, { dispatch, getState, pause }: Run) {
  settle('overtaken', (other) => other !== token);
  const isStillValid = trackPatient(getState, token);
  const clinicData = resultOf(await pause(readClinicConfig(token)));

  const isForPatient = isStillValid();
  const known = selectClinicData(getState());
  if (clinicData === undefined && isForPatient && isConfigured(known)) {
    // Without an answer, the present configuration stays on the home screen and in the saved state.
    dispatch(storeClinicConfig(known));
  } else if (clinicData === undefined || !isForPatient) {
    dispatch(storeClinicConfig({}));
    dispatch(storeClinicServices({}));
  } else {
    dispatch(storeClinicConfig(clinicData));
    dispatch(storeClinicServices(filterActiveServices(clinicData)));
  }
  // "orquilo" has no configuration. All its flags are off, which is not a failure.
  const isLoaded = ThemeAssets.appType === 'orquilo' || isConfigured(clinicData);
  settle(!isForPatient ? 'overtaken' : isLoaded ? 'loaded' : 'failed');
}

/**
 * A configuration may be requested before its patient is chosen. So a change to that patient does not invalidate the
 * answer, but a change to any other patient does.
 */
function trackPatient(getState: () => RootState, token: string) {
  const before = selectPatientId(getState());
  const owner =
    token === selectClinicToken(getState())
      ? before
      : selectProfiles(getState()).find((entry) => entry.token === token)?.usuario?.paciente?.id;
  return () => {
    const present = selectPatientId(getState());
    return String(present) === String(before) || isSamePatient(present, owner);
  };
}

function loadFailed({ dispatch, getState }: Run) {
  dispatch(storeClinicConfig(selectClinicData(getState())));
  settle('failed');
}

export function watchClinicConfig() {
  takeLatest(getClinicConfig, getClinicData, { isEnd: signOut.match, onFailure: loadFailed });
  takeLatest(signOut, async () => settle('overtaken'));
}
