import { removeDevice } from '@/core/api/device';
import { isPatient } from '@/core/api/isPatient';
import type { Renewable } from '@/core/api/session';
import type { Id } from '@/core/api/types';
import { ThemeAssets } from '@/core/brand';
import { finishInBackground } from '@/platform/backgroundWindow';
import { push } from '@/platform/push';
import { secureStore } from '@/platform/secureStore';
import { type RootState, store } from '@/store';
import { hasPatientChanged } from '@/store/rootReducer';
import { selectClinicToken, selectPatientId } from '@/store/slices/chosenClinic';
import { selectRefreshToken } from '@/store/slices/user';
import { growingPause } from './growingPause';

/**
 * The remaining work, so that nobody who has left is called on this device. It is saved, and continues after a
 * restart of the app.
 */
type Duties = {
  /**
   * Whether the old push token still has to be deleted. Until then, messages for the former patient
   * reach this device.
   */
  hasOldToken: boolean;
  /** The sessions of former patients for whom the platform still has this device registered. */
  unheard: Renewable[];
};

const name = 'deviceRelease';
let duties: Duties = { hasOldToken: false, unheard: [] };
let isRunning = false;
let attempt: Promise<unknown> = Promise.resolve();
let pauses = growingPause();

/**
 * Stops calls and notices for the patient in use on this device. The patient does not wait for it: it retries in the
 * background until the platform has accepted it.
 */
export function releaseDevice(state: RootState = store.getState()) {
  const token = selectClinicToken(state);
  const patientId = selectPatientId(state);
  if (ThemeAssets.appType === 'orquilo' || !token || patientId === undefined) return;
  const session = { patientId, token, refreshToken: selectRefreshToken(state) };
  duties = { hasOldToken: true, unheard: [...unheardBut(patientId), session] };
  work();
}

/**
 * Releases the device each time a patient leaves, for whatever reason. Also finishes what the last run of the app has
 * left over. Returns the unsubscribe function.
 */
export function watchPatientInUse() {
  resume();
  let before = store.getState();
  return store.subscribe(() => {
    const state = store.getState();
    if (hasPatientChanged(before, state)) releaseDevice(before);
    before = state;
  });
}

const unheardBut = (id: Id) => duties.unheard.filter(({ patientId }) => !isPatient(patientId, id));

/**
 * Cancels the release for a patient who is being registered again. A late removal would delete the new registration.
 */
export async function endRelease(patientId: Id) {
  await resume();
  duties = { hasOldToken: false, unheard: unheardBut(patientId) };
  await attempt;
  await keep();
}

let resumed: Promise<void> | undefined;
function resume() {
  resumed ??= secureStore.read(name).then((text) => {
    if (!text) return;
    const left: Duties = JSON.parse(text);
    duties = {
      hasOldToken: left.hasOldToken || duties.hasOldToken,
      unheard: [...left.unheard, ...duties.unheard],
    };
    work();
  });
  return resumed;
}

function work() {
  pauses.end();
  if (!isRunning) repeat();
}

async function repeat() {
  isRunning = true;
  pauses = growingPause();
  await keep();
  while (isDue()) {
    attempt = finishInBackground(() => Promise.all([deleteToken(), ...duties.unheard.map(tell)]));
    await attempt;
    await keep();
    if (isDue()) await pauses.wait();
  }
  isRunning = false;
}

const isDue = () => duties.hasOldToken || duties.unheard.length > 0;

async function deleteToken() {
  if (!duties.hasOldToken) return;
  const isDeleted = await push.deleteToken().then(
    () => true,
    () => false,
  );
  if (isDeleted) duties = { ...duties, hasOldToken: false };
}

async function tell(session: Renewable) {
  if (!(await removeDevice(session))) return;
  duties = { ...duties, unheard: duties.unheard.filter((other) => other !== session) };
}

const keep = () => (isDue() ? secureStore.write(name, JSON.stringify(duties)) : secureStore.remove(name));
