import { createAction, createReducer } from '@reduxjs/toolkit';

/** Primary care ("APS" in Portuguese). Nothing reads this slice, and it never leaves its initial state. */
export const resetAps = createAction('@aps/RESET_APS');

const initialState = { token: '', id: 0 };

export const apsReducer = createReducer(initialState, (builder) => {
  builder.addCase(resetAps, () => initialState);
});
