import { createAction, createReducer } from '@reduxjs/toolkit';
import type { RootState } from '../rootReducer';

/** The last opened link. True after a link that needed no sign-in, "" after a session has ended. */
export type MagicLink = string | true | null;

export const setMagicLink = createAction('@magicLinks/SET_MAGIC_LINK', (magicLink: MagicLink) => ({
  payload: { magicLink },
}));

const initialState: { magicLink: MagicLink } = { magicLink: null };

export const magicLinksReducer = createReducer(initialState, (builder) => {
  builder.addCase(setMagicLink, (state, { payload }) => {
    state.magicLink = payload.magicLink;
  });
});

/** The address of the link. "" if none was opened, or if it cannot sign anybody in. */
export function selectMagicLinkAddress(state: RootState) {
  const { magicLink } = state.magicLinks;
  return typeof magicLink === 'string' ? magicLink : '';
}
