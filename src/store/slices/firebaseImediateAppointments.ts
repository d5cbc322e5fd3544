/*
 * Mirrors the patient's node of the immediate queue into the store and keeps the visibility of the
 * call modal beside it. Each update replaces the whole mirrored node, so the caller must pass the
 * complete node and not just what has changed.
 */
import { createAction, createReducer } from '@reduxjs/toolkit';
import type { ImmediateQueueList } from '@/core/api/types';
import type { RootState } from '../rootReducer';

type MirrorState = {
  /** The patient's node in the immediate queue. Null if it is empty. */
  firebaseImediateAppointments: ImmediateQueueList | null;
  /**
   * Null until the modal has been shown or hidden for the first time, so readers must treat null
   * and false alike if they only ask whether it is open.
   */
  visible: boolean | null;
  listener: null;
};

export const setFirebaseImediateAppointments = createAction(
  '@firebaseImediateAppointments/SET_SET_FIREBASE_IMEDIATE_APPOINTMENTS',
  (firebaseImediateAppointments: ImmediateQueueList | null) => ({
    payload: { firebaseImediateAppointments },
  }),
);
export const setImediateAppointmentsListener = createAction(
  '@firebaseImediateAppointments/SET_FIREBASE_IMEDIATE_APPOINTMENTS_LISTENER',
  (listener: null) => ({ payload: { listener } }),
);
export const setImediateAppointmentsLogout = createAction(
  '@firebaseImediateAppointments/SET_FIREBASE_IMEDIATE_APPOINTMENTS_LOGOUT',
);
export const setCallModalVisible = createAction(
  '@firebaseImediateAppointments/SET_MODAL_VISIBLE',
  (visible: boolean) => ({ payload: { visible } }),
);

const initialState: MirrorState = { firebaseImediateAppointments: null, visible: null, listener: null };

export const firebaseImediateAppointmentsReducer = createReducer(initialState, (builder) => {
  builder
    .addCase(setFirebaseImediateAppointments, (state, { payload }) => {
      state.firebaseImediateAppointments = payload.firebaseImediateAppointments;
    })
    .addCase(setImediateAppointmentsListener, (state, { payload }) => {
      state.listener = payload.listener;
    })
    .addCase(setImediateAppointmentsLogout, (state) => {
      // Clears field by field instead of returning `initialState`, so `visible` keeps its value.
      // Use `setCallModalVisible(false)` to hide the modal.
      state.firebaseImediateAppointments = null;
      state.listener = null;
    })
    .addCase(setCallModalVisible, (state, { payload }) => {
      state.visible = payload.visible;
    });
});

export const selectImmediateQueue = (state: RootState) =>
  state.firebaseImediateAppointments.firebaseImediateAppointments;
