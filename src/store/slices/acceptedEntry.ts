import { createAction, createReducer } from '@reduxjs/toolkit';
import type { ImmediateQueueList, QueueEntry } from '@/core/api/types';
import type { RootState } from '../rootReducer';
import { selectImmediateQueue, setFirebaseImediateAppointments } from './firebaseImediateAppointments';

/**
 * The place in the queue that the platform has given her, while the realtime database is silent about it. Whatever that
 * has to tell takes its place; null once the patient has left the queue.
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

/** Her place in the queue, whoever knows of it. */
export const selectQueue = (state: RootState) => selectImmediateQueue(state) ?? selectAcceptedQueue(state);
