import { useEffect, useEffectEvent, useState } from 'react';
import { store, useAppSelector } from '@/store';
import { selectClinicToken, selectPatientId } from '@/store/slices/chosenClinic';
import { newestRun } from './newestRun';

type Known = { name: string; patientId?: number; value: unknown };

/**
 * The last answers. They are kept after the screen has closed, so that it can show them at once when it opens again.
 */
const rememberedAnswers = new Map<string, Known>();

/** Deletes all answers. Called on a sign-out, because they are about the patient who leaves. */
export const forgetAnswers = () => rememberedAnswers.clear();

export type PatientAnswer<T> = (
  | { step: 'asking' | 'unreachable'; value?: undefined }
  | { step: 'here'; value: T }
) & { ask: () => void };

type Question<T> = {
  /** Identifies the question. When the name changes, the former answer disappears at once. */
  name: string;
  /** Requests the answer. Resolves to undefined if the platform has not decided. The known answer then stays. */
  ask: (token: string, before: T | undefined) => Promise<T | undefined>;
  /** The answer is requested each time this becomes true, for example when the screen comes to the front. */
  isAsked?: boolean;
  /** Set to false for data that must never be shown outdated, such as free times. */
  isRemembered?: boolean;
};

/**
 * Loads data of the patient in use that the store does not keep. An older answer stays until the next one has come,
 * and no patient ever sees the answer for another one.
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
  const known = [answer, rememberedAnswers.get(name)].find(isCurrent);
  const [runs] = useState(newestRun);

  const update = useEffectEvent(async () => {
    const isNewest = runs.start();
    setFailed(undefined);
    const value = await ask(selectClinicToken(store.getState()), known?.value as T | undefined);
    if (!isNewest() || patientId !== selectPatientId(store.getState())) return;
    if (value === undefined) return setFailed({ name, patientId });
    const fresh = { name, patientId, value };
    if (isRemembered) rememberedAnswers.set(name, fresh);
    setAnswer(fresh);
  });
  // Each call of `ask` increases this number, which starts another request.
  const [requestCount, setRequestCount] = useState(0);
  // biome-ignore lint/correctness/useExhaustiveDependencies: another patient, question or try, another answer.
  useEffect(() => {
    if (isAsked) update();
  }, [isAsked, patientId, name, requestCount]);

  const retry = () => setRequestCount((before) => before + 1);
  if (known) return { step: 'here', value: known.value as T, ask: retry };
  return { step: isCurrent(failed) ? 'unreachable' : 'asking', ask: retry };
}
