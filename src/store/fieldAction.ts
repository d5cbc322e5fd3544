import { createAction } from '@reduxjs/toolkit';

/**
 * Makes creators whose one argument replaces one field of the slice:
 * `const store = fieldAction<State>(); const storeResume = store('@triage/STORE_RESUME', 'fromResume');`
 */
export function fieldAction<State>() {
  return <Type extends string, Field extends keyof State>(type: Type, field: Field) =>
    createAction(type, (value: State[Field]) => ({ payload: { [field]: value } as Pick<State, Field> }));
}
