import { useEffect, useEffectEvent, useState } from 'react';
import { store, useAppSelector } from '@/store';
import { selectClinicToken, selectPatientId } from '@/store/slices/chosenClinic';

type Remembered = { patientId?: number; value: unknown };

/** Outlives the home, which is built anew after each change of tab and then has its last answers at once. */
const remembered = new Map<string, Remembered>();

/**
 * What the platform says of the patient in use, asked each time `isAsked` turns true. Undefined until there is an
 * answer; an older one stays until the next has come.
 */
export function usePatientAnswer<T>(
  name: string,
  isAsked: boolean,
  ask: (token: string, before: T | undefined) => Promise<T>,
): T | undefined {
  const patientId = useAppSelector(selectPatientId);
  const [answer, setAnswer] = useState(() => remembered.get(name));
  const value = answer?.patientId === patientId ? (answer?.value as T | undefined) : undefined;

  const update = useEffectEvent(async () => {
    const fresh = { patientId, value: await ask(selectClinicToken(store.getState()), value) };
    if (patientId !== selectPatientId(store.getState())) return;
    remembered.set(name, fresh);
    setAnswer(fresh);
  });
  // biome-ignore lint/correctness/useExhaustiveDependencies: another patient, another answer.
  useEffect(() => {
    if (isAsked) update();
  }, [isAsked, patientId]);

  return value;
}
