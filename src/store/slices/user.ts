import { createReducer, isAnyOf } from '@reduxjs/toolkit';
import { entryOf } from '@/core/api/isSamePatient';
import type { ProfileEntry, SignedInUser } from '@/core/api/types';
import type { RootState } from '../rootReducer';
import { signInSuccess, signInSuccessToken, signOut } from './auth';
import { chosenClinicc, selectPatientId } from './chosenClinic';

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
    // Keeps the token in the list up to date. Otherwise, choosing the same patient later would bring back
    // the old session.
    .addCase(chosenClinicc, (state, { payload: { chosenClinic, clinicToken } }) => {
      const entry = entryOf(state.multiUser ?? [], chosenClinic?.paciente?.id ?? chosenClinic?.idDoPaciente);
      if (entry?.token) entry.token = clinicToken;
    })
    .addMatcher(isAnyOf(signInSuccess, signInSuccessToken), (state, { payload }) => {
      state.user = payload.user;
      state.multiUserLength = payload.multiUserLength;
      state.multiUser = payload.multiUser;
    });
});

/** The user of a profile in the form that the store keeps, both after a sign-in and after a choice of profile. */
export function signedInUserOf({ usuario, refreshToken, authorization }: ProfileEntry): SignedInUser {
  return { ...usuario, refreshToken, authorization };
}

export const selectSignedInUser = (state: RootState) => state.user.user ?? noUser;
export const selectProfiles = (state: RootState) => state.user.multiUser ?? noProfiles;

/**
 * Whether the patient can choose between profiles. An empty list counts as a choice, because the profiles may
 * still be loaded.
 */
export const selectHasProfileChoice = ({ user: { multiUser } }: RootState) =>
  Array.isArray(multiUser) && multiUser.length !== 1;

/** The entry of the patient in use in the answer to the last sign-in. */
export const selectChosenEntry = (state: RootState) => entryOf(selectProfiles(state), selectPatientId(state));

export const selectRefreshToken = (state: RootState) =>
  selectChosenEntry(state)?.refreshToken ?? selectSignedInUser(state).refreshToken;
