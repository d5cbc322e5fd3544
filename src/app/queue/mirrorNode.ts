import type { Id } from '@/core/api/types';
import { firebaseApp } from '@/platform/realtime';
import { store } from '@/store';
import { selectChosenProfile, selectClinicId, selectPatientId } from '@/store/slices/chosenClinic';
import { type MfaData, selectMfa } from '@/store/slices/mfa';

export type Mirror = {
  pathOf(clinicId: Id, patientId: Id): string;
  /** Called with each value of the node, and with null when the node's patient is no longer in use. */
  save(value: unknown): void;
};

/** Delay (ms) before subscribing, so that the home screen loads first after a sign-in. */
const startDelay = 5000;

const isPastSecondFactor = ({ mfaActive, userAuthenticated }: MfaData) =>
  mfaActive === false || (mfaActive === true && userAuthenticated === true);

/**
 * Subscribes to a node of the realtime database, always that of the patient in use. Returns the unsubscribe function.
 */
export function mirrorNode({ pathOf, save }: Mirror) {
  const timers = new Set<ReturnType<typeof setTimeout>>();
  let subscription: { path: string; stop: () => void } | undefined;
  let profile: unknown;
  let secondFactor: MfaData | undefined;

  function currentPath() {
    const state = store.getState();
    const clinicId = selectClinicId(state);
    const patientId = selectPatientId(state);
    return clinicId === undefined || patientId === undefined ? undefined : pathOf(clinicId, patientId);
  }

  function subscribe(path: string | undefined) {
    if (!path || path === subscription?.path || path !== currentPath()) return;
    // Another patient may have been chosen who has not passed the second factor of their clinic yet.
    if (!isPastSecondFactor(selectMfa(store.getState()))) return;
    subscription = { path, stop: firebaseApp.watchValue(path, save) };
  }

  function endSubscription() {
    subscription?.stop();
    subscription = undefined;
  }

  function update() {
    const state = store.getState();
    if (selectChosenProfile(state) === profile && selectMfa(state) === secondFactor) return;
    profile = selectChosenProfile(state);
    secondFactor = selectMfa(state);

    const path = currentPath();
    if (subscription && subscription.path !== path) {
      endSubscription();
      save(null);
    }
    if (!isPastSecondFactor(secondFactor)) return;
    const timer = setTimeout(() => {
      timers.delete(timer);
      subscribe(path);
    }, startDelay);
    timers.add(timer);
  }

  const unsubscribe = store.subscribe(update);
  update();
  return () => {
    unsubscribe();
    timers.forEach(clearTimeout);
    endSubscription();
  };
}
