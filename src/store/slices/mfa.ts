import { createAction, createReducer } from '@reduxjs/toolkit';
import type { RootState } from '../rootReducer';

export type MfaData = {
  /** Undefined until the session gate has decided whether the clinic requires a second factor. */
  mfaActive?: boolean;
  userAuthenticated?: boolean;
  userEmail?: string;
};

export const mfa = createAction('@mfa/AUTH_TWO_FACTORS', (data: MfaData) => ({ payload: { data } }));

const initialState: { data: MfaData } = {
  data: { mfaActive: undefined, userAuthenticated: false, userEmail: '' },
};

export const mfaReducer = createReducer(initialState, (builder) => {
  builder.addCase(mfa, (state, { payload }) => {
    state.data = payload.data;
  });
});

export const selectMfa = (state: RootState) => state.mfa.data;
/** Whether the patient still has to enter the code that the clinic has sent. */
export const selectNeedsCode = ({ mfa: { data } }: RootState) =>
  data.mfaActive === true && !data.userAuthenticated;
