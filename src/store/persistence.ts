import type { Middleware, MiddlewareAPI, UnknownAction } from '@reduxjs/toolkit';
import { initialState, type RootState, restored } from './rootReducer';
import { createSavedState, persistConfig, type SavedSlices, type StateStorage } from './savedState';
import { signOut } from './slices/auth';

/**
 * Restores what the last run has saved, then saves each change. Only one write runs at a time, and the last one saves
 * the newest state.
 */
export function createPersistence(storage: StateStorage) {
  const savedState = createSavedState(storage);
  let store: MiddlewareAPI;
  let earlyActions: UnknownAction[] | undefined = [];
  let saved: SavedSlices = {};
  let saving: Promise<void> | undefined;

  const middleware: Middleware<object, RootState> = (api) => {
    store = api;
    return (next) => (action) => {
      const before = api.getState();
      const result = next(action);
      earlyActions?.push(action as UnknownAction);
      if (signOut.match(action)) savedState.forget();
      if (changedSlices(before, api.getState()).length > 0) flush();
      return result;
    };
  };

  const restoring = restore();
  async function restore() {
    // A slice without a saved entry counts as saved. Only changes of this run may overwrite it.
    saved = { ...initialState, ...(await savedState.read()) };
    const action = restored(saved, earlyActions ?? []);
    earlyActions = undefined;
    store.dispatch(action);
  }

  function flush() {
    saving ??= save();
    return saving;
  }

  /** If the device has not saved everything, the next change or the next `flush` tries again. */
  async function save() {
    await restoring;
    let attempted = saved;
    let state: RootState = store.getState();
    while (changedSlices(attempted, state).length > 0) {
      if (await savedState.write(state)) saved = state;
      attempted = state;
      state = store.getState();
    }
    saving = undefined;
  }

  return { middleware, persistor: { restored: restoring, flush } };
}

const changedSlices = (before: SavedSlices, after: RootState) =>
  persistConfig.slices.filter((name) => before[name] !== after[name]);
