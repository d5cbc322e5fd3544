import type { Middleware, MiddlewareAPI, UnknownAction } from '@reduxjs/toolkit';
import { initialState, type RootState, restored } from './rootReducer';
import { createSavedState, persistConfig, type SavedSlices, type StateStorage } from './savedState';
import { signOut } from './slices/auth';

/** Brings back what the last run has saved, then saves each change: one write at a time, the newest state last. */
export function createPersistence(storage: StateStorage) {
  const savedState = createSavedState(storage);
  let store: MiddlewareAPI;
  let doneSince: UnknownAction[] | undefined = [];
  let saved: SavedSlices = {};
  let saving: Promise<void> | undefined;

  const middleware: Middleware<object, RootState> = (api) => {
    store = api;
    return (next) => (action) => {
      const before = api.getState();
      const result = next(action);
      doneSince?.push(action as UnknownAction);
      if (signOut.match(action)) savedState.forget();
      if (changedSlices(before, api.getState()).length > 0) flush();
      return result;
    };
  };

  const restoring = restore();
  async function restore() {
    // A slice that was not found counts as saved: only what happens in this run may write over it.
    saved = { ...initialState, ...(await savedState.read()) };
    const action = restored(saved, doneSince ?? []);
    doneSince = undefined;
    store.dispatch(action);
  }

  function flush() {
    saving ??= save();
    return saving;
  }

  /** What the device did not keep is tried again with the next change, or when the app is put away. */
  async function save() {
    await restoring;
    let tried = saved;
    let state: RootState = store.getState();
    while (changedSlices(tried, state).length > 0) {
      if (await savedState.write(state)) saved = state;
      tried = state;
      state = store.getState();
    }
    saving = undefined;
  }

  return { middleware, persistor: { restored: restoring, flush } };
}

const changedSlices = (before: SavedSlices, after: RootState) =>
  persistConfig.slices.filter((name) => before[name] !== after[name]);
