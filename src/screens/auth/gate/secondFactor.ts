import { store } from '@/store';
import { selectChosenProfile } from '@/store/slices/chosenClinic';
import { selectClinicData } from '@/store/slices/clinicConfig';
import { mfa } from '@/store/slices/mfa';
import { selectChosenEntry } from '@/store/slices/user';

/**
 * Decides whether the clinic wants a code before the home opens, and tells the rest of the app. It goes by
 * the configuration in the store, so the one of this session must have arrived.
 */
export function decideSecondFactor(): { kind: 'home' } | { kind: 'secondFactor' } {
  const state = store.getState();
  const isDemanded = Boolean(selectClinicData(state)?.flagHabilitarAutenticacaoDoisFatoresLoginPaciente);
  const patient = { ...selectChosenEntry(state)?.usuario?.paciente, ...selectChosenProfile(state).paciente };
  store.dispatch(
    mfa({ mfaActive: isDemanded, userAuthenticated: false, userEmail: patient.emailDescaracterizado }),
  );
  return { kind: isDemanded ? 'secondFactor' : 'home' };
}
