import { createAction, createReducer, nanoid } from '@reduxjs/toolkit';
import { isPatient } from '@/core/api/isPatient';
import type { Id } from '@/core/api/types';
import type { RootState } from '../rootReducer';

/** An appointment that the patient asked for while nobody knows yet whether the platform has booked it. */
export type UnansweredBooking = {
  id: string;
  patientId?: Id;
  /** Names the appointment that was to be moved. Empty for a new one. */
  token: string;
  /** "DD/MM/YYYY HH:mm" */
  moment: string;
  /** Missing when the patient wants anybody of the type. */
  professionalId?: Id;
  professionalTypeId?: string;
};

export const bookingSent = createAction('@booking/SENT', (booking: Omit<UnansweredBooking, 'id'>) => ({
  payload: { ...booking, id: nanoid() },
}));
export const bookingDecided = createAction('@booking/DECIDED', (id: string) => ({ payload: { id } }));

const initialState: { list: UnansweredBooking[] } = { list: [] };

/** Saved on the device, for every patient of the account: the app may be closed while a request is in flight. */
export const unansweredBookingsReducer = createReducer(initialState, (builder) => {
  builder
    .addCase(bookingSent, (state, { payload }) => {
      state.list = state.list.filter((other) => !isAboutSame(other, payload));
      state.list.push(payload);
    })
    .addCase(bookingDecided, (state, { payload }) => {
      const index = state.list.findIndex(({ id }) => id === payload.id);
      if (index >= 0) state.list.splice(index, 1);
    });
});

type Subject = Pick<UnansweredBooking, 'patientId' | 'token'>;

/** A patient has at most one unanswered new appointment, and one unanswered move of each appointment. */
const isAboutSame = (booking: Subject, other: Subject) =>
  isPatient(booking.patientId, other.patientId) && booking.token === other.token;

export const selectUnansweredBooking = (state: RootState, subject: Subject) =>
  state.unansweredBookings.list.find((booking) => isAboutSame(booking, subject));
