import { store } from '@/store';
import { selectChosenProfile } from '@/store/slices/chosenClinic';
import { selectClinicData } from '@/store/slices/clinicConfig';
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
