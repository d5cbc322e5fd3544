import { useState, useSyncExternalStore } from 'react';
import type { ActivationClinic, ActivationDependent, ActivationUserData } from '@/core/api/types';

export type Dependent = ActivationDependent & {
  /** Whether the dependant is active. The list shows only the others. */
  isDone?: boolean;
  /**
   * Whether the activation is sent again when the holder accepts the terms. Set for the last dependant if they have
   * an account of their own.
   */
  shouldRepeat?: boolean;
  /** Whether an earlier request may have activated the dependant. The platform then refuses the next one. */
  mayBeActive?: boolean;
  /** The CPF that the patient has typed for a dependant without an own CPF on file. */
  typedCpf?: string;
};

/** The activation of the holder's account at one clinic. */
export type Activation = {
  clinic: ActivationClinic;
  holder: ActivationUserData;
  /** The holder's new password. It signs the patient in at the end. */
  password: string;
  dependents: Dependent[];
  hasAcceptedTerms?: boolean;
};

type Running = { waiting: ActivationClinic[]; activation?: Activation };

/**
 * The running activation. It is kept only in memory, because it holds tokens, a password and the records of several
 * people. None of them may get into route parameters, an address or the phone's storage.
 */
let running: Running = { waiting: [] };
const listeners = new Set<() => void>();

function change(next: Running) {
  running = next;
  for (const listener of listeners) listener();
}

/** Sets the clinics that the patient can choose from. */
export const setWaitingClinics = (waiting: ActivationClinic[]) => change({ ...running, waiting });

/** Starts the activation at a clinic. Keeps no data of another clinic. */
export const beginActivation = (clinic: ActivationClinic, holder: ActivationUserData) =>
  change({ ...running, activation: { clinic, holder, password: '', dependents: [] } });

export const forgetActivation = () => change({ waiting: [] });

/**
 * Changes the activation of this holder only: when a late answer arrives, somebody else's activation may be running.
 */
export function changeActivation({ token }: ActivationUserData, changes: Partial<Activation>) {
  const { activation } = running;
  if (activation?.holder.token === token) change({ ...running, activation: { ...activation, ...changes } });
}

export function changeDependent({ token }: Dependent, changes: Partial<Dependent>) {
  const { activation } = running;
  if (!activation) return;
  const dependents = activation.dependents.map((each) =>
    each.token === token ? { ...each, ...changes } : each,
  );
  change({ ...running, activation: { ...activation, dependents } });
}

/** Whether other dependants still have to be activated. */
export const areOthersLeft = ({ token }: Dependent) =>
  running.activation?.dependents.some((each) => !each.isDone && each.token !== token) ?? false;

function subscribe(listener: () => void) {
  listeners.add(listener);
  return () => {
    listeners.delete(listener);
  };
}

const useRunning = () => useSyncExternalStore(subscribe, () => running);

export const useWaitingClinics = () => useRunning().waiting;

/** The running activation. A screen that is closing keeps the last one. */
export function useActivation(): Activation {
  const { activation } = useRunning();
  const [kept, setKept] = useState(activation);
  if (activation && activation !== kept) setKept(activation);
  const shown = activation ?? kept;
  if (!shown) throw new Error('No activation runs.');
  return shown;
}

/** The dependant at a position in the list. Screens receive the position as a route parameter. */
export function dependentIn({ dependents }: Activation, dependentAt: number): Dependent {
  const dependent = dependents[dependentAt];
  if (!dependent) throw new Error('There is no such dependant.');
  return dependent;
}

/** The person whose data a screen shows. Defaults to the holder if the route parameters name no dependant. */
export function usePerson({ dependentAt }: { dependentAt?: number }) {
  const activation = useActivation();
  const dependent = dependentAt === undefined ? undefined : dependentIn(activation, dependentAt);
  return { ...activation, dependent, person: dependent ?? activation.holder };
}
