/*
 * Keeps one patient's personal details in the store. storeUserDetails replaces the whole record,
 * while a new profile photo changes a single field of it. getUserDetails only carries a user id
 * and a token: the reducer has no case for it, so dispatching it leaves this state as it is.
 */
import { createAction, createReducer } from '@reduxjs/toolkit';
import type { Id, PatientDetails } from '@/core/api/types';
import type { RootState } from '../rootReducer';
import { changeProfilePhoto } from './chosenClinic';

type UserDetailsState = { userDetails?: PatientDetails | null };

export const UserDetailsActions = {
  GET: '@userDetails/GET_USER_DETAILS',
  STORE: '@userDetails/STORE_USER_DETAILS',
} as const;

export const getUserDetails = createAction(UserDetailsActions.GET, (userId?: Id, token?: string) => ({
  payload: { userId, token },
}));
export const storeUserDetails = createAction(
  UserDetailsActions.STORE,
  (userDetails?: PatientDetails | null) => ({ payload: { userDetails } }),
);

const noDetails: PatientDetails = {
  dataNascimento: '',
  nome: '',
  nomeSocial: '',
  email: '',
  sexo: 'NAO_INFORMADO',
  telefoneCelular: '',
  cpf: '',
};
const initialState: UserDetailsState = { userDetails: noDetails };

export const userDetailsReducer = createReducer(initialState, (builder) => {
  builder
    .addCase(storeUserDetails, (state, { payload }) => {
      state.userDetails = payload.userDetails;
    })
    .addCase(changeProfilePhoto, (state, { payload }) => {
      // After null or undefined was stored, the spread adds nothing and the record holds only
      // urlFoto. Its nome is then missing, so selectAreDetailsKnown stays false.
      state.userDetails = { ...state.userDetails, urlFoto: payload.urlFoto };
    });
});

/**
 * Falling back to the one shared object gives the same reference on each call, so subscribed
 * components don't render again for nothing.
 */
export const selectUserDetails = (state: RootState) => state.userDetails.userDetails ?? noDetails;
export const selectAreDetailsKnown = (state: RootState) => Boolean(selectUserDetails(state).nome);
/** Whether a primary-care team looks after the patient. */
export const selectHasPrimaryCare = (state: RootState) => selectUserDetails(state).flagAps === true;
