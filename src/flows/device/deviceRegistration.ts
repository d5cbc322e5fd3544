import { registerDevice, removeDevice } from '@/core/api/device';
import { ThemeAssets } from '@/core/brand';
import { push } from '@/platform/push';
import { store } from '@/store';
import { selectClinicToken, selectPatientId } from '@/store/slices/chosenClinic';

const shortestPause = 2000;
const longestPause = 5 * 60 * 1000;

const patientInUse = () => selectPatientId(store.getState());

let running: Promise<void> | undefined;
let endPause = () => {};

/**
 * Gives the device a new push token and tells the platform, so that it rings for the patient in use. Without that
 * no call reaches her: it is tried until it has succeeded, by one run at a time.
 */
export function sendFirebaseTokenToBackend(): Promise<void> {
  if (ThemeAssets.appType === 'orquilo') return Promise.resolve();
  endPause();
  running ??= registerUntilKnown().finally(() => {
    running = undefined;
  });
  return running;
}

async function registerUntilKnown() {
  let time = shortestPause;
  let patient = patientInUse();
  while (patient !== undefined) {
    const isSettled = await register(patient);
    if (!isSettled) {
      await pause(time);
      time = Math.min(time * 2, longestPause);
    } else if (patient === patientInUse()) return;
    // Meanwhile another patient may have been chosen, or nobody.
    patient = patientInUse();
  }
}

/** True when another attempt would change nothing. */
async function register(patient: number): Promise<boolean> {
  const pushToken = await push
    .deleteToken()
    .then(push.getToken)
    .catch(() => undefined);
  if (pushToken === undefined) return false;
  // A browser may have no push token. Nor is there anything to do for a patient who has left meanwhile.
  if (!pushToken || patient !== patientInUse()) return true;
  const token = selectClinicToken(store.getState());
  const answer = await registerDevice(pushToken, token);
  // She has left meanwhile: the next person to hold the phone must not get her calls.
  if (patient !== patientInUse()) await removeDevice(token);
  return answer.kind === 'accepted' || answer.kind === 'unauthorized';
}

const pause = (time: number) =>
  new Promise<void>((resolve) => {
    const timer = setTimeout(resolve, time);
    endPause = () => {
      clearTimeout(timer);
      resolve();
    };
  });
