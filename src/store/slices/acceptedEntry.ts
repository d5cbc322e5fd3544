import { createAction, createReducer } from '@reduxjs/toolkit';
import type { ImmediateQueueList, QueueEntry } from '@/core/api/types';
import type { RootState } from '../rootReducer';
import { selectImmediateQueue, setFirebaseImediateAppointments } from './firebaseImediateAppointments';

/**
 * The patient's place in the queue as the platform has confirmed it. Used until the realtime database reports the
 * queue. Null after the patient has left the queue.
 */
type AcceptedState = { queue: ImmediateQueueList | null };

export const setAcceptedEntry = createAction('@acceptedEntry/SET', (entry: QueueEntry | null) => ({
  payload: { entry },
}));

const initialState: AcceptedState = { queue: null };

export const acceptedEntryReducer = createReducer(initialState, (builder) => {
  builder
    .addCase(setAcceptedEntry, (state, { payload }) => {
      state.queue = payload.entry && [['filaAtendimento', payload.entry]];
    })
    .addCase(setFirebaseImediateAppointments, () => initialState);
});

export const selectAcceptedQueue = (state: RootState) => state.acceptedEntry.queue;

/** The patient's place in the queue, from the realtime database or else from the platform's confirmation. */
export const selectQueue = (state: RootState) => selectImmediateQueue(state) ?? selectAcceptedQueue(state);
