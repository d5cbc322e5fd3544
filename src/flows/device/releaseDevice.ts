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

/** What is still to be done so that nobody is called here who has left. It outlives the app. */
type Duties = {
  /** The push token under which messages for her reach this device is still good. */
  hasOldToken: boolean;
  /** The sessions of those of whose leaving the platform has not heard. */
  unheard: Renewable[];
};

const name = 'deviceRelease';
let duties: Duties = { hasOldToken: false, unheard: [] };
let isRunning = false;
let attempt: Promise<unknown> = Promise.resolve();
let pauses = growingPause();

/**
 * Calls and notices for the patient in use no longer reach this device. She does not wait for it: it is repeated
 * until the platform has heard of it.
 */
export function releaseDevice(state: RootState = store.getState()) {
  const token = selectClinicToken(state);
  const patientId = selectPatientId(state);
  if (ThemeAssets.appType === 'orquilo' || !token || patientId === undefined) return;
  const session = { patientId, token, refreshToken: selectRefreshToken(state) };
  duties = { hasOldToken: true, unheard: [...unheardBut(patientId), session] };
  work();
}

/** Releases the device for whoever leaves, however that comes, and goes on with what the last run has left. */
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

/** For a patient who is registered again: a late removal would take away her new registration. */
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
