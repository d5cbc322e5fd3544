import {
  createListenerMiddleware,
  type Dispatch,
  type ListenerEffectAPI,
  type Middleware,
  type PayloadAction,
  type UnknownAction,
} from '@reduxjs/toolkit';
import { connectSession } from '@/core/api/session';
import { hasPatientLeft, type RootState } from '../rootReducer';
import { signOut } from '../slices/auth';
import { sessionPort } from './sessionPort';

const listeners = createListenerMiddleware<RootState, Dispatch>();

/** Every wait goes through `pause`: a run that has been overtaken ends there and changes nothing more. */
export type Run = Pick<ListenerEffectAPI<RootState, Dispatch>, 'dispatch' | 'getState' | 'pause'>;

type Creator<Payload> = { type: string; match(action: UnknownAction): action is PayloadAction<Payload> };
type Ending = (action: UnknownAction, state: RootState, before: RootState) => boolean;

type Rest = {
  isEnd?: Ending;
  /** Ends the loading of a run that an answer in no known form has thrown out of its way. */
  onFailure?: (run: Run) => void;
};

/** What was asked for one patient is of no use to the next. */
const isPatientGone: Ending = (action, state, before) =>
  signOut.match(action) || hasPatientLeft(before, state);

/** Runs `work` for each action of `creator`. The next action cancels it, and so does one for which `isEnd` holds. */
export function newestWins<Payload>(
  creator: Creator<Payload>,
  work: (payload: Payload, run: Run) => Promise<void>,
  { isEnd = isPatientGone, onFailure }: Rest = {},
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

/** Set with the store, for functions that start an effect and wait for its outcome. */
export let dispatch: Dispatch;

export const effectsMiddleware: Middleware<object, RootState> = (store) => {
  dispatch = store.dispatch;
  connectSession(sessionPort(store));
  return listeners.middleware(store);
};
