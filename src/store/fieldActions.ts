import { createAction, type UnknownAction } from '@reduxjs/toolkit';

/**
 * Makes creators whose one argument replaces one field of the slice:
 * `const store = fieldAction<State>(); const storeResume = store('@triage/STORE_RESUME', 'fromResume');`
 */
export function fieldAction<State>() {
  return <Type extends string, Field extends keyof State>(type: Type, field: Field) =>
    createAction(type, (value: State[Field]) => ({ payload: { [field]: value } as Pick<State, Field> }));
}

/** Matches a slice's plain actions by what their types have in common. */
export const beginningWith =
  (start: string) =>
  ({ type }: UnknownAction): boolean =>
    type.startsWith(start);

/** Each field that the payload names takes its value from there. */
export const replaceFields = (state: object, { payload }: UnknownAction) =>
  void Object.assign(state, payload);
