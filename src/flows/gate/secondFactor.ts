import { delay } from '@/core/time/delay';
import { store } from '@/store';
import { loadClinicConfig } from '@/store/effects';
import { selectChosenProfile, selectClinicToken, selectPatientId } from '@/store/slices/chosenClinic';
import { isConfigured, selectClinicData } from '@/store/slices/clinicConfig';
import { mfa } from '@/store/slices/mfa';
import { selectChosenEntry } from '@/store/slices/user';

/**
 * Decides whether the clinic wants a code before the home opens, and tells the rest of the app. It goes by
 * the configuration in the store, so the one of this session must have arrived. A mailed link
 * proves as much as a mailed code, so whoever comes by one is exempt.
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

/** An answer that takes longer is not waited for where the last one known will do. */
const patience = 10_000;

/**
 * Makes the clinic's configuration ready for a decision about a patient who was in before, as at the start of the app.
 * Where the present one can't be had, the last one known counts: an outage keeps nobody out.
 */
export async function prepareDecision(): Promise<'ready' | 'unreachable' | 'overtaken'> {
  const patientId = selectPatientId(store.getState());
  const isKnown = () => isConfigured(selectClinicData(store.getState()));
  const load = loadClinicConfig(selectClinicToken(store.getState()));
  const outcome = await (isKnown() ? Promise.race([load, delay(patience, 'late' as const)]) : load);
  if (outcome === 'overtaken' || patientId !== selectPatientId(store.getState())) return 'overtaken';
  return outcome === 'loaded' || isKnown() ? 'ready' : 'unreachable';
}
