import { createAction, createReducer } from '@reduxjs/toolkit';

export const setLirtaShown = createAction('@modalLirta/SET_SHOWN', (shown?: boolean) => ({
  payload: { shown },
}));
export const setLirtaNotShown = createAction('@modalLirta/SET_NOT_SHOWN', (shown?: boolean) => ({
  payload: { shown },
}));

export const modalLirtaReducer = createReducer({ shown: false }, (builder) => {
  builder
    .addCase(setLirtaShown, (state) => {
      state.shown = true;
    })
    .addCase(setLirtaNotShown, (state) => {
      state.shown = false;
    });
});
