import { useEffect, useEffectEvent, useState } from 'react';
import { store, useAppSelector } from '@/store';
import { selectClinicToken, selectPatientId } from '@/store/slices/chosenClinic';
import { newestRun } from './newestRun';

/** Outlives the screen, which then has its last answer at once. */
const remembered = new Map<string, { patientId?: number; value: unknown }>();

export type PatientAnswer<T> = (
  | { step: 'asking' | 'unreachable'; value?: undefined }
  | { step: 'here'; value: T }
) & { ask: () => void };

type Question<T> = {
  /** Under which the last answer is kept for the next visit. */
  name: string;
  /** Undefined: the platform has not decided, and what is known stays. */
  ask: (token: string, before: T | undefined) => Promise<T | undefined>;
  /** Asks anew each time it turns true, as when the screen comes to the front. */
  isAsked?: boolean;
};

/**
 * What the platform says of the patient in use: the way to load whatever the store does not keep. An older answer
 * stays until the next has come, and no answer for one patient is ever shown to another.
 */
export function usePatientAnswer<T>({ name, ask, isAsked = true }: Question<T>): PatientAnswer<T> {
  const patientId = useAppSelector(selectPatientId);
  const [answer, setAnswer] = useState(() => remembered.get(name));
  const [failed, setFailed] = useState<{ patientId?: number }>();
  const known = answer?.patientId === patientId ? answer : undefined;
  const [begin] = useState(newestRun);

  const update = useEffectEvent(async () => {
    const isNewest = begin();
    setFailed(undefined);
    const value = await ask(selectClinicToken(store.getState()), known?.value as T | undefined);
    if (!isNewest() || patientId !== selectPatientId(store.getState())) return;
    if (value === undefined) return setFailed({ patientId });
    const fresh = { patientId, value };
    remembered.set(name, fresh);
    setAnswer(fresh);
  });
  // Each request is one more try, whoever asks for it.
  const [tries, setTries] = useState(0);
  // biome-ignore lint/correctness/useExhaustiveDependencies: another patient or another try, another answer.
  useEffect(() => {
    if (isAsked) update();
  }, [isAsked, patientId, tries]);

  const retry = () => setTries((before) => before + 1);
  if (known) return { step: 'here', value: known.value as T, ask: retry };
  return { step: failed && failed.patientId === patientId ? 'unreachable' : 'asking', ask: retry };
}
