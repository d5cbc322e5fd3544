import { useState, useSyncExternalStore } from 'react';
import type { ActivationClinic, ActivationDependent, ActivationUserData } from '@/core/api/types';

export type Dependent = ActivationDependent & {
  /** Activated: the list names who is left. */
  isDone?: boolean;
  /** Activated last, with an own account. The terms screen sends this activation once more. */
  shouldRepeat?: boolean;
  /** His activation was asked for, and may have happened: the platform tells the next request as a refusal. */
  isAsked?: boolean;
  /** The CPF that was typed for somebody who is on file without one of his own. */
  typedCpf?: string;
};

/** The activation of the holder's account at one clinic. */
export type Activation = {
  clinic: ActivationClinic;
  holder: ActivationUserData;
  /** Her new password, which signs her in at the end. */
  password: string;
  dependents: Dependent[];
  hasAcceptedTerms?: boolean;
};

type Running = { waiting: ActivationClinic[]; activation?: Activation };

/**
 * What runs is kept here alone, for it holds tokens, a password and the records of several people: it belongs neither
 * into the parameters of screens nor into an address nor on the phone.
 */
let running: Running = { waiting: [] };
const listeners = new Set<() => void>();

function change(next: Running) {
  running = next;
  for (const listener of listeners) listener();
}

/** The clinics among which she chooses. */
export const setWaitingClinics = (waiting: ActivationClinic[]) => change({ ...running, waiting });

/** Begins at a clinic. Nothing of another one is taken along. */
export const beginActivation = (clinic: ActivationClinic, holder: ActivationUserData) =>
  change({ ...running, activation: { clinic, holder, password: '', dependents: [] } });

export const forgetActivation = () => change({ waiting: [] });

/** Late answers name the holder whom they are about: by then somebody else's activation may run. */
export function changeActivation({ token }: ActivationUserData, news: Partial<Activation>) {
  const { activation } = running;
  if (activation?.holder.token === token) change({ ...running, activation: { ...activation, ...news } });
}

export function changeDependent({ token }: Dependent, news: Partial<Dependent>) {
  const { activation } = running;
  if (!activation) return;
  const dependents = activation.dependents.map((each) =>
    each.token === token ? { ...each, ...news } : each,
  );
  change({ ...running, activation: { ...activation, dependents } });
}

/** Who is still to be activated besides one of them. */
export const othersLeft = ({ token }: Dependent) =>
  running.activation?.dependents.some((each) => !each.isDone && each.token !== token) ?? false;

function subscribe(listener: () => void) {
  listeners.add(listener);
  return () => {
    listeners.delete(listener);
  };
}

const useRunning = () => useSyncExternalStore(subscribe, () => running);

export const useWaitingClinics = () => useRunning().waiting;

/** A screen that is still leaving keeps what it has shown. */
export function useActivation(): Activation {
  const { activation } = useRunning();
  const [kept, setKept] = useState(activation);
  if (activation && activation !== kept) setKept(activation);
  const shown = activation ?? kept;
  if (!shown) throw new Error('No activation runs.');
  return shown;
}

/** The dependant whom a screen is about, by his place in the list. */
export function dependentIn({ dependents }: Activation, dependentAt: number): Dependent {
  const dependent = dependents[dependentAt];
  if (!dependent) throw new Error('There is no such dependant.');
  return dependent;
}

/** Whose data a screen is about: the holder's where its parameters name no dependant. */
export function usePerson({ dependentAt }: { dependentAt?: number }) {
  const activation = useActivation();
  const dependent = dependentAt === undefined ? undefined : dependentIn(activation, dependentAt);
  return { ...activation, dependent, person: dependent ?? activation.holder };
}
