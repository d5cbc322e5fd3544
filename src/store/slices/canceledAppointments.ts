/*
 * Holds the list of canceled appointments and whether a load is running. The list is null at
 * first, and a request or a failure leaves it as it is, so a failed reload doesn't lose what was
 * loaded before.
 */
import { createAction, createReducer } from '@reduxjs/toolkit';
import type { Appointment } from '@/core/api/types';

type CanceledAppointmentsState = { canceledAppointments: Appointment[] | null | undefined; loading: boolean };

export const canceledAppointmentsRequest = createAction(
  '@canceledAppointments/CANCELED_APPOINTMENTS_REQUEST',
);
export const canceledAppointmentsSuccess = createAction(
  '@canceledAppointments/CANCELED_APPOINTMENTS_SUCCESS',
  (canceledAppointments: CanceledAppointmentsState['canceledAppointments']) => ({
    payload: { canceledAppointments },
  }),
);
export const canceledAppointmentsFailure = createAction(
  '@canceledAppointments/CANCELED_APPOINTMENTS_FAILURE',
);

/**
 * The success case builds a new state from its payload and `loading` alone. A field added here
 * must also be set there, or the first success drops it.
 */
const initialState: CanceledAppointmentsState = { canceledAppointments: null, loading: false };

export const canceledAppointmentsReducer = createReducer(initialState, (builder) => {
  builder
    .addCase(canceledAppointmentsRequest, (state) => {
      state.loading = true;
    })
    .addCase(canceledAppointmentsSuccess, (_, { payload }) => ({ ...payload, loading: false }))
    .addCase(canceledAppointmentsFailure, (state) => {
      state.loading = false;
    });
});
