import { navigationRef } from '@/core/navigation';
import { analytics, engagement } from '@/platform/telemetry';
import { store } from '..';
import type { RootState } from '../rootReducer';
import { selectChosenProfile } from '../slices/chosenClinic';
import { selectChosenEntry, selectSignedInUser } from '../slices/user';
import { recursiveScreenName } from './screenInFocus';

export { slugify } from './slugify';

/** The text to report, without spaces. An unknown value becomes the text "undefined". */
const attribute = (value?: string | number | null) => String(value ?? undefined).replaceAll(' ', '');

/**
 * The patient in use. The signed-in user may be another one: a sign-in at the start of the app stores the first patient
 * of the family.
 */
const userOf = (state: RootState) => selectChosenEntry(state)?.usuario ?? selectSignedInUser(state);

/** The data about the patient that every event contains. */
function attributesOf(name: string) {
  const state = store.getState();
  const { clinica } = selectChosenProfile(state);
  const { paciente, origin, clinica: clinicOfUser } = userOf(state);
  return {
    id: name,
    id_clinic: attribute(clinica?.id),
    pacient_id: attribute(paciente?.id),
    clinic_name: attribute(clinica?.nome),
    origin: attribute(origin),
    produto: attribute(clinicOfUser?.produto),
  };
}

/** Reports the current screen, and an event if there is a name. No caller waits for it. */
export async function logCustomEvent(name?: string) {
  const patientId = userOf(store.getState()).paciente?.id;
  analytics.logScreenView(
    recursiveScreenName(navigationRef.isReady() ? navigationRef.getRootState() : undefined),
  );
  if (patientId) analytics.setUser(String(patientId));
  if (name) await analytics.logEvent(name, attributesOf(name));
}

export async function logCustomBrazeEvent(name?: string) {
  if (name) await engagement.logEvent(name, attributesOf(name));
}
