import { createAction, createReducer } from '@reduxjs/toolkit';
import type { ProfessionalDetail } from '@/core/api/types';
import { fieldAction, replaceFields, typeStartsWith } from '../fieldActions';
import type { RootState } from '../rootReducer';
import type { AttendanceData } from '../types';

type RescheduledCallTestState = {
  attendanceData: AttendanceData;
  rescheduleAppointmentToken: string;
  professionalDetails: ProfessionalDetail;
};

const fieldSetter = fieldAction<RescheduledCallTestState>();

export const storeAttendanceDataReschedule = fieldSetter(
  '@rescheduledCallTest/STORE_ATTENDANCE_DATA_RESCHEDULE',
  'attendanceData',
);
export const storeProfessionalDetailsReschedule = fieldSetter(
  '@rescheduledCallTest/STORE_PROFESSIONAL_DETAILS_RESCHEDULE',
  'professionalDetails',
);
/**
 * The action type and the field have different names here; the second argument names the field.
 */
export const storeRescheduleAppointmentTokenRescheduled = fieldSetter(
  '@rescheduledCallTest/STORE_RESCHEDULE_ATTENDANCE_TOKEN',
  'rescheduleAppointmentToken',
);
export const resetScheduledReschedule = createAction('@rescheduledCallTest/RESET_SCHEDULED_RESCHEDULE');

/** The state after a reset. Only the initial state has default values inside its records. */
const emptyState: RescheduledCallTestState = {
  attendanceData: {},
  rescheduleAppointmentToken: '',
  professionalDetails: {},
};

/**
 * The flags are there only until the first reset: hasPayment starts as true, but is undefined
 * after resetScheduledReschedule, until attendance data is stored again.
 */
const initialState: RescheduledCallTestState = {
  ...emptyState,
  attendanceData: {
    aps: false,
    isImmediateAttendance: true,
    isScheduledAttendance: false,
    hasPayment: true,
    hasPreference: false,
    isFromScheduledAppointment: false,
  },
};

export const rescheduledCallTestReducer = createReducer(initialState, (builder) => {
  builder
    .addCase(resetScheduledReschedule, () => emptyState)
    .addMatcher(typeStartsWith('@rescheduledCallTest/STORE_'), replaceFields);
});

export const selectRescheduledCallTest = (state: RootState) => state.rescheduledCallTest;
