import { createAction, createReducer } from '@reduxjs/toolkit';

export const resetAps = createAction('@aps/RESET_APS');

const initialState = { token: '', id: 0 };

export const apsReducer = createReducer(initialState, (builder) => {
  builder.addCase(resetAps, () => initialState);
});
