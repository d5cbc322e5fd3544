import { createReducer, isAnyOf } from '@reduxjs/toolkit';
import { entryOf } from '@/core/api/isPatient';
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
    // The list keeps up with a renewed session, or a later pick of the same patient would come with the old one.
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

/** The one form in which a profile's user is stored, whoever signs in or chooses the profile. */
export function signedInUserOf({ usuario, refreshToken, authorization }: ProfileEntry): SignedInUser {
  return { ...usuario, refreshToken, authorization };
}

export const selectSignedInUser = (state: RootState) => state.user.user ?? noUser;
export const selectProfiles = (state: RootState) => state.user.multiUser ?? noProfiles;

/** A login of one patient leaves nothing to choose. A list that came empty may be loaded anew. */
export const selectHasProfileChoice = ({ user: { multiUser } }: RootState) =>
  Array.isArray(multiUser) && multiUser.length !== 1;

/** The entry of the patient in use, as the last sign-in brought it. */
export const selectChosenEntry = (state: RootState) => entryOf(selectProfiles(state), selectPatientId(state));

export const selectRefreshToken = (state: RootState) =>
  selectChosenEntry(state)?.refreshToken ?? selectSignedInUser(state).refreshToken;
