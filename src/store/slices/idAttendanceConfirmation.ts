/*
 * Holds an attendance id and the button action for a notice. They are set by two independent
 * actions, so a caller that changes the notice must dispatch both, or the old partner stays.
 */
import { createAction, createReducer } from '@reduxjs/toolkit';
import type { Id } from '@/core/api/types';

type ConfirmationState = {
  idAtendimento: Id;
  /** The action of the notice's button. It exists only in memory. */
  onPress: () => void;
};

export const setAttendanceID = createAction('@rescheduledModal/SET_ID', (id: Id) => ({ payload: { id } }));
export const setRouteDetails = createAction('@rescheduledModal/SET_ONPRESS', (onPress: () => void) => ({
  payload: { onPress },
}));

/**
 * The empty function lets the button be pressed before an action has been set.
 */
const initialState: ConfirmationState = { idAtendimento: 0, onPress: () => {} };

export const idAttendanceConfirmationReducer = createReducer(initialState, (builder) => {
  builder
    .addCase(setAttendanceID, (state, { payload }) => {
      state.idAtendimento = payload.id;
    })
    .addCase(setRouteDetails, (state, { payload }) => {
      state.onPress = payload.onPress;
    });
});
