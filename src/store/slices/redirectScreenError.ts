/*
 * Holds whether the redirect screen has an error, false at first. The payload is the bare boolean,
 * so redirectScreenError(false) clears it.
 */
import { createAction, createReducer } from '@reduxjs/toolkit';
import type { RootState } from '../rootReducer';

export const redirectScreenError = createAction<boolean>('@redirectScreenError/SET_ERROR');

export const redirectScreenErrorReducer = createReducer({ hasError: false }, (builder) => {
  builder.addCase(redirectScreenError, (state, { payload }) => {
    state.hasError = payload;
  });
});

export const selectHasRedirectError = (state: RootState) => state.redirectScreenError.hasError;
