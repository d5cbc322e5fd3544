import { useEffect, useEffectEvent, useState } from 'react';
import { store, useAppSelector } from '@/store';
import { selectClinicToken, selectPatientId } from '@/store/slices/chosenClinic';
import { newestRun } from './newestRun';

type Known = { name: string; patientId?: number; value: unknown };

/** Outlives the screen, which then has its last answer at once. */
const remembered = new Map<string, Known>();

/** For a sign-out: the answers are about the patient who leaves. */
export const forgetAnswers = () => remembered.clear();

export type PatientAnswer<T> = (
  | { step: 'asking' | 'unreachable'; value?: undefined }
  | { step: 'here'; value: T }
) & { ask: () => void };

type Question<T> = {
  /** Another name is another question: the answer to the former one is gone at once. */
  name: string;
  /** Undefined: the platform has not decided, and what is known stays. */
  ask: (token: string, before: T | undefined) => Promise<T | undefined>;
  /** Asks anew each time it turns true, as when the screen comes to the front. */
  isAsked?: boolean;
  /** False for what must never be shown old, such as free times. */
  isRemembered?: boolean;
};

/**
 * What the platform says of the patient in use: the way to load whatever the store does not keep. An older answer
 * stays until the next has come, and no answer for one patient is ever shown to another.
 */
export function usePatientAnswer<T>({
  name,
  ask,
  isAsked = true,
  isRemembered = true,
}: Question<T>): PatientAnswer<T> {
  const patientId = useAppSelector(selectPatientId);
  const [answer, setAnswer] = useState<Known>();
  const [failed, setFailed] = useState<Omit<Known, 'value'>>();
  const isCurrent = (other?: Omit<Known, 'value'>) => other?.name === name && other.patientId === patientId;
  const known = [answer, remembered.get(name)].find(isCurrent);
  const [begin] = useState(newestRun);

  const update = useEffectEvent(async () => {
    const isNewest = begin();
    setFailed(undefined);
    const value = await ask(selectClinicToken(store.getState()), known?.value as T | undefined);
    if (!isNewest() || patientId !== selectPatientId(store.getState())) return;
    if (value === undefined) return setFailed({ name, patientId });
    const fresh = { name, patientId, value };
    if (isRemembered) remembered.set(name, fresh);
    setAnswer(fresh);
  });
  // Each request is one more try, whoever asks for it.
  const [tries, setTries] = useState(0);
  // biome-ignore lint/correctness/useExhaustiveDependencies: another patient, question or try, another answer.
  useEffect(() => {
    if (isAsked) update();
  }, [isAsked, patientId, name, tries]);

  const retry = () => setTries((before) => before + 1);
  if (known) return { step: 'here', value: known.value as T, ask: retry };
  return { step: isCurrent(failed) ? 'unreachable' : 'asking', ask: retry };
}
