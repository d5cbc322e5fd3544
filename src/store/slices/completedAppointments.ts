/*
 * Holds the list of completed appointments and whether a load is running. Success replaces the
 * list, and failure only ends the loading. Readers go through the selector, which gives an empty
 * list while nothing has been loaded.
 */
import { createAction, createReducer } from '@reduxjs/toolkit';
import type { Appointment } from '@/core/api/types';
import type { RootState } from '../rootReducer';

type CompletedAppointmentsState = {
  /**
   * Null before the first load. Null or undefined can also arrive with a success, so null here
   * doesn't prove that no load has finished.
   */
  completedAppointments: Appointment[] | null | undefined;
  loading: boolean;
};

export const completedAppointmentsRequest = createAction(
  '@completedAppointments/COMPLETED_APPOINTMENTS_REQUEST',
);
export const completedAppointmentsSuccess = createAction(
  '@completedAppointments/COMPLETED_APPOINTMENTS_SUCCESS',
  (completedAppointments: CompletedAppointmentsState['completedAppointments']) => ({
    payload: { completedAppointments },
  }),
);
export const completedAppointmentsFailure = createAction(
  '@completedAppointments/COMPLETED_APPOINTMENTS_FAILURE',
);

const initialState: CompletedAppointmentsState = { completedAppointments: null, loading: false };

export const completedAppointmentsReducer = createReducer(initialState, (builder) => {
  builder
    .addCase(completedAppointmentsRequest, (state) => {
      state.loading = true;
    })
    .addCase(completedAppointmentsSuccess, (_, { payload }) => ({ ...payload, loading: false }))
    .addCase(completedAppointmentsFailure, (state) => {
      state.loading = false;
    });
});

/**
 * Must stay outside the selector: the same array on every call lets `useSelector` see that nothing
 * has changed.
 */
const none: Appointment[] = [];

export const selectCompletedAppointments = (state: RootState) =>
  state.completedAppointments.completedAppointments ?? none;
