/*
 * Holds three appointment lists that are loaded together, plus a flag for the load in progress. A
 * load starts with the request action and ends with success or failure. Success replaces the whole
 * slice, while failure only clears the flag, so the lists of an earlier load stay readable during
 * a reload and after a failed one.
 */
import { createAction, createReducer } from '@reduxjs/toolkit';
import type { Appointment } from '@/core/api/types';
import type { RootState } from '../rootReducer';

/** Null until the first load, and if the answer contains no list. */
type List = Appointment[] | null | undefined;

type AppointmentsState = { appointments: List; today: List; next: List; loading: boolean };

export const appointmentsRequest = createAction('@appointments/APPOINTMENTS_REQUEST');
export const appointmentsSuccess = createAction(
  '@appointments/APPOINTMENTS_SUCCESS',
  (appointments: List, today: List, next: List) => ({ payload: { appointments, today, next } }),
);
export const appointmentsFailure = createAction('@appointments/APPOINTMENTS_FAILURE');

const initialState: AppointmentsState = { appointments: null, today: null, next: null, loading: false };

export const appointmentsReducer = createReducer(initialState, (builder) => {
  builder
    .addCase(appointmentsRequest, (state) => {
      state.loading = true;
    })
    .addCase(appointmentsSuccess, (_, { payload }) => ({ ...payload, loading: false }))
    .addCase(appointmentsFailure, (state) => {
      state.loading = false;
    });
});

/**
 * One shared array, because a new `[]` in each selector call would look like a change to
 * `useSelector` and cause needless renders.
 */
const none: Appointment[] = [];

export const selectAppointments = (state: RootState) => state.appointments.appointments ?? none;
export const selectTodaysAppointments = (state: RootState) => state.appointments.today ?? none;
export const selectNextAppointments = (state: RootState) => state.appointments.next ?? none;
