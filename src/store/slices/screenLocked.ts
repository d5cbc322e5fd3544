import { createAction, createReducer } from '@reduxjs/toolkit';

const signInIsLocked = createAction<{ locked: boolean }>('@screenLocked/SIGN_IN_IS_LOCKED');

export const screenLockedReducer = createReducer({ locked: false }, (builder) => {
  builder.addCase(signInIsLocked, (state, { payload }) => {
    state.locked = payload.locked;
  });
});
