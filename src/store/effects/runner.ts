import {
  createListenerMiddleware,
  type Dispatch,
  type ListenerEffectAPI,
  type Middleware,
  type PayloadAction,
  type UnknownAction,
} from '@reduxjs/toolkit';
import { connectSession } from '@/core/api/session';
import { hasPatientChanged, type RootState } from '../rootReducer';
import { signOut } from '../slices/auth';
import { sessionPort } from './sessionPort';

const listeners = createListenerMiddleware<RootState, Dispatch>();

/** Effects must wait only through `pause`. A run that has been overtaken ends there and changes nothing more. */
export type Run = Pick<ListenerEffectAPI<RootState, Dispatch>, 'dispatch' | 'getState' | 'pause'>;

type Creator<Payload> = { type: string; match(action: UnknownAction): action is PayloadAction<Payload> };
type EndCheck = (action: UnknownAction, state: RootState, before: RootState) => boolean;

type Options = {
  isEnd?: EndCheck;
  /** Ends the loading state after an error. Only an answer in an unexpected form causes one. */
  onFailure?: (run: Run) => void;
};

/** Data that was requested for one patient is useless for the next. */
const isPatientGone: EndCheck = (action, state, before) =>
  signOut.match(action) || hasPatientChanged(before, state);

/**
 * Runs `work` for each action of `creator`. The next such action cancels the run, and so does one for which
 * `isEnd` returns true.
 */
export function takeLatest<Payload>(
  creator: Creator<Payload>,
  work: (payload: Payload, run: Run) => Promise<void>,
  { isEnd = isPatientGone, onFailure }: Options = {},
) {
  listeners.startListening({
    predicate: (action, state, before) => creator.match(action) || isEnd(action, state, before),
    async effect(action, run) {
      run.cancelActiveListeners();
      if (!creator.match(action)) return;
      try {
        await work(action.payload, run);
      } catch (error) {
        if (!run.signal.aborted) onFailure?.(run);
        throw error;
      }
    },
  });
}

/** Set when the store is created. For functions that start an effect and wait for its outcome. */
export let dispatch: Dispatch;

export const effectsMiddleware: Middleware<object, RootState> = (store) => {
  dispatch = store.dispatch;
  connectSession(sessionPort(store));
  return listeners.middleware(store);
};
