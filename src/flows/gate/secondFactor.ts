import { delay } from '@/core/time/delay';
import { store } from '@/store';
import { loadClinicConfig } from '@/store/effects';
import { selectChosenProfile, selectClinicToken, selectPatientId } from '@/store/slices/chosenClinic';
import { isConfigured, selectClinicData } from '@/store/slices/clinicConfig';
import { mfa } from '@/store/slices/mfa';
import { selectChosenEntry } from '@/store/slices/user';

/**
 * Decides whether the clinic requires a code before the home screen opens, and stores the decision. It uses the
 * clinic's configuration in the store, which must have been loaded in this session. A patient who comes by a mailed
 * link is exempt, because the link proves as much as a mailed code.
 */
export function decideSecondFactor(isExempt = false): { kind: 'home' } | { kind: 'secondFactor' } {
  const state = store.getState();
  const isDemanded =
    !isExempt && Boolean(selectClinicData(state)?.flagHabilitarAutenticacaoDoisFatoresLoginPaciente);
  const patient = { ...selectChosenEntry(state)?.usuario?.paciente, ...selectChosenProfile(state).paciente };
  store.dispatch(
    mfa({ mfaActive: isDemanded, userAuthenticated: false, userEmail: patient.emailDescaracterizado }),
  );
  return { kind: isDemanded ? 'secondFactor' : 'home' };
}

/** How long (ms) to wait for the clinic's configuration if an earlier one is known. */
const timeLimit = 10_000;

/**
 * Loads the clinic's configuration for `decideSecondFactor`, for a patient who was signed in before, as at the start
 * of the app. If it can't be loaded, the last known configuration counts, so that an outage keeps nobody out.
 */
export async function prepareSecondFactor(): Promise<'ready' | 'unreachable' | 'overtaken'> {
  const patientId = selectPatientId(store.getState());
  const isKnown = () => isConfigured(selectClinicData(store.getState()));
  const load = loadClinicConfig(selectClinicToken(store.getState()));
  const outcome = await (isKnown() ? Promise.race([load, delay(timeLimit, 'late' as const)]) : load);
  if (outcome === 'overtaken' || patientId !== selectPatientId(store.getState())) return 'overtaken';
  return outcome === 'loaded' || isKnown() ? 'ready' : 'unreachable';
}
