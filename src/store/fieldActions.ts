import { createAction, type UnknownAction } from '@reduxjs/toolkit';

/**
 * Makes action creators whose only argument replaces one field of the slice:
 * `const fieldSetter = fieldAction<State>(); const storeResume = fieldSetter('@triage/STORE_RESUME', 'fromResume');`
 */
export function fieldAction<State>() {
  return <Type extends string, Field extends keyof State>(type: Type, field: Field) =>
    createAction(type, (value: State[Field]) => ({ payload: { [field]: value } as Pick<State, Field> }));
}

/** Matches the actions whose type begins with `start`. */
export const typeStartsWith =
  (start: string) =>
  ({ type }: UnknownAction): boolean =>
    type.startsWith(start);

/** Replaces each field of the state that the payload contains. */
export const replaceFields = (state: object, { payload }: UnknownAction) =>
  void Object.assign(state, payload);
