import { navigationRef } from '@/core/navigation';
import { analytics, engagement } from '@/platform/telemetry';
import { store } from '..';
import { selectChosenProfile } from '../slices/chosenClinic';
import { selectSignedInUser } from '../slices/user';
import { recursiveScreenName } from './screenInFocus';

export { slugify } from './slugify';

/** What is not known is told as the text "undefined". */
const attribute = (value?: string | number | null) => String(value ?? undefined).replaceAll(' ', '');

/** Who the patient is, as every event tells it. */
function attributesOf(name: string) {
  const state = store.getState();
  const { clinica } = selectChosenProfile(state);
  const { paciente, origin, clinica: clinicOfUser } = selectSignedInUser(state);
  return {
    id: name,
    id_clinic: attribute(clinica?.id),
    pacient_id: attribute(paciente?.id),
    clinic_name: attribute(clinica?.nome),
    origin: attribute(origin),
    produto: attribute(clinicOfUser?.produto),
  };
}

/** Reports the screen in focus, with a name also an event. Nobody waits for it. */
export async function logCustomEvent(name?: string) {
  const patientId = selectSignedInUser(store.getState()).paciente?.id;
  analytics.logScreenView(
    recursiveScreenName(navigationRef.isReady() ? navigationRef.getRootState() : undefined),
  );
  if (patientId) analytics.setUser(String(patientId));
  if (name) await analytics.logEvent(name, attributesOf(name));
}

export async function logCustomBrazeEvent(name?: string) {
  if (name) await engagement.logEvent(name, attributesOf(name));
}
