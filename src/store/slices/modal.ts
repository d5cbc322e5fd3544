import { createAction, createReducer } from '@reduxjs/toolkit';
import type { RootState } from '../rootReducer';

export const modalIn = createAction('@auth/MODAL_IN');
export const modalOut = createAction('@auth/MODAL_OUT');

export const modalReducer = createReducer({ modal: false }, (builder) => {
  builder
    .addCase(modalIn, (state) => {
      state.modal = true;
    })
    .addCase(modalOut, (state) => {
      state.modal = false;
    });
});

export const selectIsSignInFailureShown = (state: RootState) => state.modal.modal;
