import { navigationRef } from '@/core/navigation';
import { analytics, engagement } from '@/platform/telemetry';
import { store } from '..';
import { selectChosenProfile } from '../slices/chosenClinic';
import { selectSignedInUser } from '../slices/user';
import { recursiveScreenName } from './screenInFocus';

export { slugify } from './slugify';

const attribute = (value: unknown) => String(value).replaceAll(' ', '');

/** Who the patient is, as every event tells it. What is not known is the text "undefined". */
function attributesOf(name: string) {
  const state = store.getState();
  const { clinica } = selectChosenProfile(state);
  const { paciente, origin, clinica: clinicOfUser } = selectSignedInUser(state);
  return {
    id: name,
    id_clinic: String(clinica?.id),
    pacient_id: String(paciente?.id),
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
  if (patientId !== undefined) analytics.setUser(String(patientId));
  if (name) await analytics.logEvent(name, attributesOf(name));
}

export async function logCustomBrazeEvent(name?: string) {
  if (name) await engagement.logEvent(name, attributesOf(name));
}
