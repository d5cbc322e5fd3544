import { createAction, createReducer } from '@reduxjs/toolkit';
import type { RootState } from '../rootReducer';

/** Shows the message that a sign-in has failed or a session has expired. */
export const modalIn = createAction('@auth/MODAL_IN');
/** Hides that message. */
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
