import { registerDevice } from '@/core/api/device';
import { ThemeAssets } from '@/core/brand';
import { finishInBackground } from '@/platform/backgroundWindow';
import { push } from '@/platform/push';
import { store } from '@/store';
import { selectClinicToken, selectPatientId } from '@/store/slices/chosenClinic';
import { growingPause } from './growingPause';
import { endRelease, releaseDevice } from './releaseDevice';

const patientInUse = () => selectPatientId(store.getState());

let running: Promise<void> | undefined;
let pauses = growingPause();

/**
 * Gives the device a new push token and tells the platform, so that it rings for the patient in use. Without that
 * no call reaches her: it is tried until it has succeeded, by one run at a time.
 */
export function sendFirebaseTokenToBackend(): Promise<void> {
  if (ThemeAssets.appType === 'orquilo') return Promise.resolve();
  pauses.end();
  running ??= registerUntilKnown().finally(() => {
    running = undefined;
  });
  return running;
}

async function registerUntilKnown() {
  pauses = growingPause();
  let patient = patientInUse();
  while (patient !== undefined) {
    const isSettled = await register(patient);
    if (!isSettled) await pauses.wait();
    else if (patient === patientInUse()) return;
    // Meanwhile another patient may have been chosen, or nobody.
    patient = patientInUse();
  }
}

/**
 * True when another attempt would change nothing. It begins by giving up the old token: a phone that is put away before
 * the end would not ring.
 */
const register = (patient: number) =>
  finishInBackground(async () => {
    await endRelease(patient);
    const pushToken = await push
      .deleteToken()
      .then(push.getToken)
      .catch(() => undefined);
    if (pushToken === undefined) return false;
    // A browser may have no push token. Nor is there anything to do for a patient who has left meanwhile.
    if (!pushToken || patient !== patientInUse()) return true;
    const state = store.getState();
    const answer = await registerDevice(pushToken, selectClinicToken(state));
    // She has left meanwhile: the next person to hold the phone must not get her calls.
    if (patient !== patientInUse()) releaseDevice(state);
    return answer.kind === 'accepted' || answer.kind === 'unauthorized';
  });
