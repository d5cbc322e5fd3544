/*
 * Holds one queue entry that starts as an empty object; storeQueue replaces it whole, so fields of
 * the former entry do not survive.
 */
import { createAction, createReducer } from '@reduxjs/toolkit';
import type { QueueEntry } from '@/core/api/types';

export const storeQueue = createAction('@queue/STORE_QUEUE', (queue: QueueEntry) => ({ payload: { queue } }));

const initialState: { queue: QueueEntry } = { queue: {} };

export const queueReducer = createReducer(initialState, (builder) => {
  builder.addCase(storeQueue, (state, { payload }) => {
    state.queue = payload.queue;
  });
});
