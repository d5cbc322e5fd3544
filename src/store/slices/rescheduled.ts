/*
 * Holds one flag, false at first, that setIsRescheduled overwrites with the given value, so the
 * same action sets and clears it.
 */
import { createAction, createReducer } from '@reduxjs/toolkit';

export const setIsRescheduled = createAction('@rescheduled/SET_IS_RESCHEDULED', (isRescheduled: boolean) => ({
  payload: { isRescheduled },
}));

export const rescheduledReducer = createReducer({ isRescheduled: false }, (builder) => {
  builder.addCase(setIsRescheduled, (state, { payload }) => {
    state.isRescheduled = payload.isRescheduled;
  });
});
