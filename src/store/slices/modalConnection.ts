import { createAction, createReducer } from '@reduxjs/toolkit';
import type { RootState } from '../rootReducer';

// `visible` has no effect: the type of the action already says whether the notice is shown.
export const modalConnectionIn = createAction('@modalConnection/MODAL_IN', (visible?: boolean) => ({
  payload: { visible },
}));
export const modalConnectionOut = createAction('@modalConnection/MODAL_OUT', (visible?: boolean) => ({
  payload: { visible },
}));

export const modalConnectionReducer = createReducer({ visible: false }, (builder) => {
  builder
    .addCase(modalConnectionIn, (state) => {
      state.visible = true;
    })
    .addCase(modalConnectionOut, (state) => {
      state.visible = false;
    });
});

export const selectIsConnectionNoticeShown = (state: RootState) => state.modalConnection.visible;
