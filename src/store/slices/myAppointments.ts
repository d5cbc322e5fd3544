import { createAction, createReducer } from '@reduxjs/toolkit';
import { fieldAction } from '../fieldAction';
import type { RootState } from '../rootReducer';
import type { StoredAttachment } from '../types';

type MyAppointmentsState = {
  attachments: StoredAttachment[];
  attachmentsUploaded: StoredAttachment[];
  loading: boolean;
};

const store = fieldAction<MyAppointmentsState>();

export const storeMyAppointmentsAttachments = store('@myAppointments/STORE_ATTACHMENTS', 'attachments');
export const storeMyAppointmentsAttachmentsUploaded = store(
  '@myAppointments/STORE_ATTACHMENTS_UPLOADED',
  'attachmentsUploaded',
);
export const setAttachmentLoading = store('@myAppointments/LOADING', 'loading');
/** Changes nothing: the tab keeps its files until it loads others. */
export const resetMyAppointmentsAttachments = createAction('@myAppointments/RESET_SCHEDULED');

const initialState: MyAppointmentsState = { attachments: [], attachmentsUploaded: [], loading: false };

export const myAppointmentsReducer = createReducer(initialState, (builder) => {
  for (const action of [
    storeMyAppointmentsAttachments,
    storeMyAppointmentsAttachmentsUploaded,
    setAttachmentLoading,
  ]) {
    builder.addCase(action, (state, { payload }) => void Object.assign(state, payload));
  }
});

export const selectMyAppointments = (state: RootState) => state.myAppointments;
