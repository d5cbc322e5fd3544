import { createReducer, isAnyOf } from '@reduxjs/toolkit';
import type { ProfileEntry, SignedInUser } from '@/core/api/types';
import type { RootState } from '../rootReducer';
import { signInSuccess, signInSuccessToken, signOut } from './auth';
import { selectPatientId } from './chosenClinic';

type UserState = {
  user?: SignedInUser;
  multiUserLength: number;
  multiUser: ProfileEntry[] | null;
};

const initialState: UserState = { user: {}, multiUserLength: 0, multiUser: [] };
const noUser: SignedInUser = {};
const noProfiles: ProfileEntry[] = [];

export const userReducer = createReducer(initialState, (builder) => {
  builder
    .addCase(signOut, () => initialState)
    .addMatcher(isAnyOf(signInSuccess, signInSuccessToken), (state, { payload }) => {
      state.user = payload.user;
      state.multiUserLength = payload.multiUserLength;
      state.multiUser = payload.multiUser;
    });
});

/** The one form in which a profile's user is stored, whoever signs in or chooses the profile. */
export function signedInUserOf({ usuario, refreshToken, authorization }: ProfileEntry): SignedInUser {
  return { ...usuario, refreshToken, authorization };
}

export const selectSignedInUser = (state: RootState) => state.user.user ?? noUser;
export const selectProfiles = (state: RootState) => state.user.multiUser ?? noProfiles;

/** The entry of the patient in use, as the last sign-in brought it. */
export function selectChosenEntry(state: RootState) {
  const patientId = selectPatientId(state);
  if (patientId === undefined) return undefined;
  return selectProfiles(state).find(({ usuario }) => String(usuario?.paciente?.id) === String(patientId));
}

export const selectRefreshToken = (state: RootState) =>
  selectChosenEntry(state)?.refreshToken ?? selectSignedInUser(state).refreshToken;
