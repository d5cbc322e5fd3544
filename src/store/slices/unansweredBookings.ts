import { createAction, createReducer, nanoid } from '@reduxjs/toolkit';
import { isSamePatient } from '@/core/api/isSamePatient';
import type { Id } from '@/core/api/types';
import type { RootState } from '../rootReducer';

/** A requested appointment. The patient does not know yet whether the platform has booked it. */
export type UnansweredBooking = {
  id: string;
  patientId?: Id;
  /** Token of the appointment to reschedule. Empty for a new appointment. */
  token: string;
  /** "DD/MM/YYYY HH:mm" */
  moment: string;
  /** Undefined if the patient accepts any professional of the type. */
  professionalId?: Id;
  professionalTypeId?: string;
};

export const bookingSent = createAction('@booking/SENT', (booking: Omit<UnansweredBooking, 'id'>) => ({
  payload: { ...booking, id: nanoid() },
}));
export const bookingDecided = createAction('@booking/DECIDED', (id: string) => ({ payload: { id } }));

const initialState: { list: UnansweredBooking[] } = { list: [] };

/** Saved on the device for all patients of the account, because the app may be closed during a request. */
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

/** A patient has at most one unanswered new appointment, and one unanswered rescheduling of each appointment. */
const isAboutSame = (booking: Subject, other: Subject) =>
  isSamePatient(booking.patientId, other.patientId) && booking.token === other.token;

export const selectUnansweredBooking = (state: RootState, subject: Subject) =>
  state.unansweredBookings.list.find((booking) => isAboutSame(booking, subject));
