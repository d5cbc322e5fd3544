import { useEffect, useEffectEvent, useState } from 'react';
import { store, useAppSelector } from '@/store';
import { selectClinicToken, selectPatientId } from '@/store/slices/chosenClinic';
import { newestRun } from './newestRun';

type Known = { name: string; patientId?: number; value: unknown };

/**
 * The last answers. They are kept after the screen has closed, so that it can show them at once when it opens again.
 */
const rememberedAnswers = new Map<string, Known>();

/**
 * Deletes all answers. Called on a sign-out, because they are about the patient who leaves, and when a screen has
 * failed, because one of them may be the reason.
 */
export const forgetAnswers = () => rememberedAnswers.clear();

export type PatientAnswer<T> = (
  | { step: 'loading' | 'unreachable'; value?: undefined }
  | { step: 'loaded'; value: T }
) & {
  /** Requests the answer again. The present one stays meanwhile. */
  reload: () => void;
};

type Options<T> = {
  /** Identifies what is requested. When the name changes, the former answer disappears at once. */
  name: string;
  /**
   * Sends the request with the session `token`. `before` is the known answer. It stays if this resolves to undefined,
   * which means that the platform has not answered.
   */
  request: (token: string, before: T | undefined) => Promise<T | undefined>;
  /** The answer is requested each time this becomes true, for example when the screen comes to the front. */
  isEnabled?: boolean;
  /** Set to false for data that must never be shown outdated, such as free times. */
  isRemembered?: boolean;
};

/**
 * Loads data of the patient in use that the store does not keep. An older answer stays until the next one has come,
 * and no patient ever sees the answer for another one.
 */
export function usePatientAnswer<T>({
  name,
  request,
  isEnabled = true,
  isRemembered = true,
}: Options<T>): PatientAnswer<T> {
  const patientId = useAppSelector(selectPatientId);
  const [answer, setAnswer] = useState<Known>();
  const [failed, setFailed] = useState<Omit<Known, 'value'>>();
  const isCurrent = (other?: Omit<Known, 'value'>) => other?.name === name && other.patientId === patientId;
  const known = [answer, rememberedAnswers.get(name)].find(isCurrent);
  const [runs] = useState(newestRun);

  const update = useEffectEvent(async () => {
    const isNewest = runs.start();
    setFailed(undefined);
    const value = await request(selectClinicToken(store.getState()), known?.value as T | undefined);
    if (!isNewest() || patientId !== selectPatientId(store.getState())) return;
    if (value === undefined) return setFailed({ name, patientId });
    const fresh = { name, patientId, value };
    if (isRemembered) rememberedAnswers.set(name, fresh);
    setAnswer(fresh);
  });
  // Each call of `reload` increases this number, which starts another request.
  const [requestCount, setRequestCount] = useState(0);
  // biome-ignore lint/correctness/useExhaustiveDependencies: the effect does not read the last three values, but a change of any of them needs a new request.
  useEffect(() => {
    if (isEnabled) update();
  }, [isEnabled, patientId, name, requestCount]);

  const reload = () => setRequestCount((before) => before + 1);
  if (known) return { step: 'loaded', value: known.value as T, reload };
  return { step: isCurrent(failed) ? 'unreachable' : 'loading', reload };
}
