import { createAction, createReducer } from '@reduxjs/toolkit';
import type { RootState } from '../rootReducer';

/** Whether the patient has come by a mailed link. The platform counts these consultations separately. */
export const fromMagicLinks = createAction<boolean>('@fromMagicLinks/GET_STATE');

export const fromMagicLinksReducer = createReducer({ isFromMagicLink: false }, (builder) => {
  builder.addCase(fromMagicLinks, (state, { payload }) => {
    state.isFromMagicLink = payload;
  });
});

export const selectIsFromMagicLink = (state: RootState) => state.fromMagicLinks.isFromMagicLink;
