import { createAction, createReducer } from '@reduxjs/toolkit';
import type { RootState } from '../rootReducer';

/** The value has no meaning. Each change makes the call screen load its attachments again. */
export const updateVonage = createAction<boolean>('@updateVonage/UPDATE_VONAGE');

export const updateVonageReducer = createReducer({ update: false }, (builder) => {
  builder.addCase(updateVonage, (state, { payload }) => {
    state.update = payload;
  });
});

export const selectUpdateVonage = (state: RootState) => state.updateVonage.update;
