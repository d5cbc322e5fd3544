/*
 * Holds the chosen profile together with the clinic token that belongs to it. One action sets
 * both, so that the token and profile change in the same step, and the reset returns both to empty
 * values. The other selectors build on `selectChosenProfile`, which never gives null.
 */
import { createAction, createReducer } from '@reduxjs/toolkit';
import type { ChosenProfile } from '@/core/api/types';
import type { RootState } from '../rootReducer';

type ChosenClinicState = { chosenClinic?: ChosenProfile | null; clinicToken?: string };

export const chosenClinicc = createAction(
  '@chosenClinic/GET_CHOSEN_CLINIC',
  (chosenClinic?: ChosenProfile | null, clinicToken?: string) => ({ payload: { chosenClinic, clinicToken } }),
);
export const resetChosenClinicc = createAction('@chosenClinic/RESET_CHOSEN_CLINIC');
export const changeProfilePhoto = createAction('@chosenClinic/CHANGE_PROFILE_PHOTO', (urlFoto?: string) => ({
  payload: { urlFoto },
}));

/**
 * Serves as the initial profile and as the fallback of the selector. Changing the photo doesn't
 * alter this object, because Immer copies it on write.
 */
const noProfile: ChosenProfile = { clinica: undefined, urlFoto: '', nome: '', paciente: undefined };
const initialState: ChosenClinicState = { chosenClinic: noProfile, clinicToken: '' };

export const chosenClinicReducer = createReducer(initialState, (builder) => {
  builder
    .addCase(chosenClinicc, (state, { payload }) => {
      state.chosenClinic = payload.chosenClinic;
      state.clinicToken = payload.clinicToken;
    })
    .addCase(resetChosenClinicc, () => initialState)
    .addCase(changeProfilePhoto, (state, { payload }) => {
      // The stored profile may be null or undefined, and setting the photo on it would then throw.
      state.chosenClinic ??= {};
      state.chosenClinic.urlFoto = payload.urlFoto;
    });
});

export const selectChosenProfile = (state: RootState) => state.chosenClinic.chosenClinic ?? noProfile;

/** The session token that almost every request needs. */
export const selectClinicToken = (state: RootState) => state.chosenClinic.clinicToken ?? '';

export function selectPatientId(state: RootState) {
  const { paciente, idDoPaciente } = selectChosenProfile(state);
  // `??` falls back only on null or undefined, so a `paciente.id` of 0 would still win over
  // `idDoPaciente`.
  return paciente?.id ?? idDoPaciente;
}
export const selectClinicId = (state: RootState) => selectChosenProfile(state).clinica?.id;
