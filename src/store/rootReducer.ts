import { combineReducers, createAction, type UnknownAction } from '@reduxjs/toolkit';
import { isSamePatient } from '@/core/api/isSamePatient';
import { acceptedEntryReducer } from './slices/acceptedEntry';
import { appointmentsReducer } from './slices/appointments';
import { apsReducer } from './slices/aps';
import { attachmentNotificationReducer } from './slices/attachmentNotification';
import { attachmentsReducer } from './slices/attachments';
import { authReducer, signOut } from './slices/auth';
import { callTestReducer } from './slices/callTest';
import { canceledAppointmentsReducer } from './slices/canceledAppointments';
import { chosenClinicReducer, selectPatientId } from './slices/chosenClinic';
import { clinicConfigReducer } from './slices/clinicConfig';
import { completedAppointmentsReducer } from './slices/completedAppointments';
import { creditCardListReducer } from './slices/creditCardList';
import { discountReducer } from './slices/discount';
import { firebaseImediateAppointmentsReducer } from './slices/firebaseImediateAppointments';
import { firebaseScheduleAppointmentsReducer } from './slices/firebaseScheduleAppointments';
import { fromMagicLinksReducer } from './slices/fromMagicLinks';
import { idAttendanceConfirmationReducer } from './slices/idAttendanceConfirmation';
import { magicLinksReducer } from './slices/magicLinks';
import { medicinesReducer } from './slices/medicines';
import { mfaReducer } from './slices/mfa';
import { modalReducer } from './slices/modal';
import { modalConnectionReducer } from './slices/modalConnection';
import { modalLirtaReducer } from './slices/modalLirta';
import { myAppointmentsReducer } from './slices/myAppointments';
import { noShowReducer } from './slices/noShow';
import { overlayPermissionReducer } from './slices/overlayPermission';
import { queueReducer } from './slices/queue';
import { quizReducer } from './slices/quiz';
import { ratingPlatformReducer } from './slices/ratingPlatform';
import { ratingProfessionalReducer } from './slices/ratingProfessional';
import { redirectScreenErrorReducer } from './slices/redirectScreenError';
import { rescheduledReducer } from './slices/rescheduled';
import { rescheduledCallTestReducer } from './slices/rescheduledCallTest';
import { rescheduleModalReducer } from './slices/rescheduleModal';
import { scheduledReducer } from './slices/scheduled';
import { screenLockedReducer } from './slices/screenLocked';
import { signupReducer } from './slices/signup';
import { simptomsReducer } from './slices/simptoms';
import { triageReducer } from './slices/triage';
import { unansweredBookingsReducer } from './slices/unansweredBookings';
import { updateVonageReducer } from './slices/updateVonage';
import { userReducer } from './slices/user';
import { userDetailsReducer } from './slices/userDetails';
import { watchedVideosIdReducer } from './slices/watchedVideosId';

/** Slices of the app, the account or the device. They do not depend on the patient. */
const commonSlices = {
  auth: authReducer,
  user: userReducer,
  chosenClinic: chosenClinicReducer,
  overlayPermission: overlayPermissionReducer,
  magicLinks: magicLinksReducer,
  fromMagicLinks: fromMagicLinksReducer,
  modal: modalReducer,
  modalConnection: modalConnectionReducer,
  callTest: callTestReducer,
  updateVonage: updateVonageReducer,
  signup: signupReducer,
  // Shared by all patients: each entry contains the ID of its patient.
  unansweredBookings: unansweredBookingsReducer,
  // Nothing reads these slices yet.
  screenLocked: screenLockedReducer,
  modalLirta: modalLirtaReducer,
};

/** Slices of the patient in use. They are reset when the patient changes. */
const patientSlices = {
  // Each clinic decides for itself whether it requires a code.
  mfa: mfaReducer,
  clinicConfig: clinicConfigReducer,
  userDetails: userDetailsReducer,
  triage: triageReducer,
  scheduled: scheduledReducer,
  rescheduledCallTest: rescheduledCallTestReducer,
  simptoms: simptomsReducer,
  medicines: medicinesReducer,
  attachments: attachmentsReducer,
  discount: discountReducer,
  appointments: appointmentsReducer,
  completedAppointments: completedAppointmentsReducer,
  canceledAppointments: canceledAppointmentsReducer,
  firebaseImediateAppointments: firebaseImediateAppointmentsReducer,
  firebaseScheduleAppointments: firebaseScheduleAppointmentsReducer,
  acceptedEntry: acceptedEntryReducer,
  attachmentNotification: attachmentNotificationReducer,
  noShow: noShowReducer,
  rescheduleModal: rescheduleModalReducer,
  ratingProfessional: ratingProfessionalReducer,
  ratingPlatform: ratingPlatformReducer,
  quiz: quizReducer,
  watchedVideosId: watchedVideosIdReducer,
  redirectScreenError: redirectScreenErrorReducer,
  // Nothing reads these slices yet.
  queue: queueReducer,
  creditCardList: creditCardListReducer,
  rescheduled: rescheduledReducer,
  idAttendanceConfirmation: idAttendanceConfirmationReducer,
  myAppointments: myAppointmentsReducer,
  aps: apsReducer,
};

const slices = combineReducers({ ...commonSlices, ...patientSlices });

export type RootState = ReturnType<typeof slices>;

const startAction = { type: '@store/START' };
export const initialState = slices(undefined, startAction);
const noPatient = combineReducers(patientSlices)(undefined, startAction);
const sliceNames = Object.keys(initialState) as (keyof RootState)[];

/** The saved state of the last run, and the actions of this run until that state was loaded. */
export const restored = createAction(
  '@store/RESTORED',
  (saved: Partial<RootState>, earlyActions: UnknownAction[]) => ({ payload: { saved, earlyActions } }),
);

export function rootReducer(state: RootState = initialState, action: UnknownAction): RootState {
  if (restored.match(action)) {
    const { saved, earlyActions } = action.payload;
    return earlyActions.reduce(rootReducer, { ...initialState, ...saved });
  }
  const kept = signOut.match(action) ? { ...initialState, magicLinks: state.magicLinks } : state;
  const next = slices(kept, action);
  const after = hasPatientChanged(state, next) ? { ...next, ...noPatient } : next;
  return sliceNames.every((name) => after[name] === state[name]) ? state : after;
}

export function hasPatientChanged(before: RootState, after: RootState) {
  const patientId = selectPatientId(before);
  return patientId !== undefined && !isSamePatient(patientId, selectPatientId(after));
}
