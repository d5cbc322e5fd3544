import { createAction, createReducer } from '@reduxjs/toolkit';

// `shown` has no effect: the type of the action already says whether the laboratory notice has been shown.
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
