import { createAction, createReducer } from '@reduxjs/toolkit';
import type { ProfileEntry, SignedInUser } from '@/core/api/types';
import type { RootState } from '../rootReducer';
import { chosenClinicc } from './chosenClinic';

type AuthState = {
  token?: string;
  signed: boolean;
  /** Whether a mailed link has opened the session. */
  signedMagic: boolean;
  loading: boolean;
  msg?: string;
  /** Whether the last sign-in got no answer. This is not a refusal: a patient who was signed in stays so. */
  isUnanswered: boolean;
  captcha: string;
  /** Whether the platform has ended the session in use and refuses to renew it. */
  isSessionOver: boolean;
};

export type SignInRequest = {
  email?: string;
  password?: string;
  captcha?: string;
  /** The navigation of the requesting screen. If a silent sign-in is refused, it leads from there to the login. */
  navigation?: { replace(name: string, params?: object): void };
  navigationState?: { index: number; routes: { name: string }[] };
};

type SignInResult = {
  token?: string;
  user?: SignedInUser;
  multiUserLength: number;
  multiUser: ProfileEntry[];
};

const resultPayload = ({ token, user, multiUserLength, multiUser }: SignInResult) => ({
  payload: { token, user, multiUserLength, multiUser },
});

export const signInRequest = createAction(
  '@auth/SIGN_IN_REQUEST',
  ({ email, password, navigation, navigationState, captcha }: SignInRequest) => ({
    payload: { email, password, navigation, navigationState, captcha },
  }),
);
export const signInToken = createAction('@auth/SIGN_IN_TOKEN', ({ token }: { token: string }) => ({
  payload: { token },
}));
export const signInSuccess = createAction('@auth/SIGN_IN_SUCCESS', resultPayload);
export const signInSuccessToken = createAction('@auth/SIGN_IN_SUCCESS_TOKEN', resultPayload);
export const signInSetTokenUserOfMultiprofile = createAction(
  '@auth/SIGN_IN_INPUT_TOKEN_USER_OF_MULTIPROFILE',
  ({ token }: { token?: string }) => ({ payload: { token } }),
);
export const signFailure = createAction('@auth/SIGN_FAILURE', ({ msg }: { msg?: string }) => ({
  payload: { msg },
}));
/** Ends a sign-in without a decision: a patient who was signed in stays so. `msg` gives the patient the reason. */
export const signInEnded = createAction('@auth/SIGN_IN_ENDED', (msg = '') => ({ payload: { msg } }));
export const signOut = createAction('@auth/SIGN_OUT');
export const sessionEnded = createAction('@auth/SESSION_ENDED', ({ msg = '' }: { msg?: string }) => ({
  payload: { msg },
}));

const initialState: AuthState = {
  token: undefined,
  signed: false,
  signedMagic: false,
  loading: false,
  msg: '',
  isUnanswered: false,
  captcha: '',
  isSessionOver: false,
};

export const authReducer = createReducer(initialState, (builder) => {
  builder
    .addCase(signInRequest, (state, { payload }) => {
      state.captcha = payload.captcha || '';
      state.loading = true;
      state.msg = '';
      state.isUnanswered = false;
    })
    .addCase(signInToken, (state) => {
      state.loading = true;
      state.msg = '';
      state.isUnanswered = false;
    })
    .addCase(signInSuccess, (state, { payload }) => signedIn(state, payload.token, false))
    .addCase(signInSuccessToken, (state, { payload }) => signedIn(state, payload.token, true))
    .addCase(signInSetTokenUserOfMultiprofile, (state, { payload }) => {
      state.token = payload.token;
    })
    .addCase(signFailure, (state, { payload }) => {
      // The token stays, because the renewal still needs it. Other code checks `signed`.
      state.loading = false;
      state.msg = payload.msg;
      state.signed = false;
      state.signedMagic = false;
    })
    .addCase(signInEnded, (state, { payload }) => {
      state.loading = false;
      state.msg = payload.msg;
      state.isUnanswered = payload.msg !== '';
    })
    .addCase(sessionEnded, (state, { payload }) => {
      state.isSessionOver = true;
      state.msg = payload.msg;
    })
    .addCase(chosenClinicc, (state) => {
      state.isSessionOver = false;
    })
    .addCase(signOut, () => initialState);
});

function signedIn(state: AuthState, token: string | undefined, signedMagic: boolean) {
  state.token = token;
  state.signed = true;
  state.signedMagic = signedMagic;
  state.loading = false;
  state.msg = '';
}

/** The token of the last sign-in. Most requests need `selectClinicToken` instead. */
export const selectAccountToken = (state: RootState) => state.auth.token;
export const selectIsSignedIn = (state: RootState) => state.auth.signed;
export const selectIsSignedInByLink = (state: RootState) => state.auth.signedMagic;
export const selectIsSigningIn = (state: RootState) => state.auth.loading;
export const selectSignInMessage = (state: RootState) => state.auth.msg ?? '';
export const selectIsSessionOver = (state: RootState) => state.auth.isSessionOver;
export const selectIsSignInUnanswered = (state: RootState) => state.auth.isUnanswered;
