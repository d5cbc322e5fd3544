import { watchClinicConfig } from './clinicConfig';
import { watchLists } from './lists';
import { watchPatientDetails } from './patientDetails';
import { watchSession } from './session';
import { watchSymptoms } from './symptoms';

export { type ClinicConfigOutcome, filterActiveServices, loadClinicConfig } from './clinicConfig';
export { effectsMiddleware } from './runner';

/** Called once, after the store has been created. */
export function startEffects() {
  watchSession();
  watchClinicConfig();
  watchPatientDetails();
  watchLists();
  watchSymptoms();
}
