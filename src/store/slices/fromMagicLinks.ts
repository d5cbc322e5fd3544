import { createAction, createReducer } from '@reduxjs/toolkit';
import type { RootState } from '../rootReducer';

export const fromMagicLinks = createAction<boolean>('@fromMagicLinks/GET_STATE');

export const fromMagicLinksReducer = createReducer({ isFromMagicLink: false }, (builder) => {
  builder.addCase(fromMagicLinks, (state, { payload }) => {
    state.isFromMagicLink = payload;
  });
});

export const selectIsFromMagicLink = (state: RootState) => state.fromMagicLinks.isFromMagicLink;
