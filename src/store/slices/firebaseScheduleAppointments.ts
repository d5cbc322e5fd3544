/*
 * Mirrors the patient's node of the scheduled queue into the store, so that screens can read it
 * with a selector. Every update replaces the node as a whole, and null stands for an empty queue.
 * The logout action returns the slice to its initial state, which removes the patient's queue from
 * memory.
 */
import { createAction, createReducer } from '@reduxjs/toolkit';
import type { ScheduledQueueList } from '@/core/api/types';
import type { RootState } from '../rootReducer';

type MirrorState = {
  /** The patient's node in the scheduled queue. Null if it is empty. */
  firebaseScheduleAppointments: ScheduledQueueList | null;
  listener: null;
};

export const setFirebaseScheduleAppointments = createAction(
  '@firebaseScheduledAppointments/SET_SET_FIREBASE_SCHEDULED_APPOINTMENTS',
  (firebaseScheduleAppointments: ScheduledQueueList | null) => ({
    payload: { firebaseScheduleAppointments },
  }),
);
export const setScheduledAppointmentsListener = createAction(
  '@firebaseScheduledAppointments/SET_FIREBASE_SCHEDULED_APPOINTMENTS_LISTENER',
  (listener: null) => ({ payload: { listener } }),
);
export const setScheduledAppointmentsLogout = createAction(
  '@firebaseScheduledAppointments/SET_FIREBASE_SCHEDULED_APPOINTMENTS_LOGOUT',
);

const initialState: MirrorState = { firebaseScheduleAppointments: null, listener: null };

export const firebaseScheduleAppointmentsReducer = createReducer(initialState, (builder) => {
  builder
    .addCase(setFirebaseScheduleAppointments, (state, { payload }) => {
      state.firebaseScheduleAppointments = payload.firebaseScheduleAppointments;
    })
    .addCase(setScheduledAppointmentsListener, (state, { payload }) => {
      state.listener = payload.listener;
    })
    .addCase(setScheduledAppointmentsLogout, () => initialState);
});

/**
 * Gives null both before the first update and for an empty queue, so the result alone can't tell
 * whether the queue has been received yet.
 */
export const selectScheduledQueue = (state: RootState) =>
  state.firebaseScheduleAppointments.firebaseScheduleAppointments;
