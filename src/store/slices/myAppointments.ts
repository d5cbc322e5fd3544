import { createAction, createReducer } from '@reduxjs/toolkit';
import { fieldAction, replaceFields, typeStartsWith } from '../fieldActions';
import type { StoredAttachment } from '../types';

type MyAppointmentsState = {
  attachments: StoredAttachment[];
  attachmentsUploaded: StoredAttachment[];
  loading: boolean;
};

const fieldSetter = fieldAction<MyAppointmentsState>();

export const storeMyAppointmentsAttachments = fieldSetter('@myAppointments/STORE_ATTACHMENTS', 'attachments');
export const storeMyAppointmentsAttachmentsUploaded = fieldSetter(
  '@myAppointments/STORE_ATTACHMENTS_UPLOADED',
  'attachmentsUploaded',
);
export const setAttachmentLoading = fieldSetter('@myAppointments/LOADING', 'loading');
/** Changes nothing: the tab keeps its files until it loads new ones. */
export const resetMyAppointmentsAttachments = createAction('@myAppointments/RESET_SCHEDULED');

const initialState: MyAppointmentsState = { attachments: [], attachmentsUploaded: [], loading: false };

/**
 * A new setter needs this prefix in its type, or the reducer ignores it and returns the old state.
 */
export const myAppointmentsReducer = createReducer(initialState, (builder) => {
  builder.addMatcher(typeStartsWith('@myAppointments/'), replaceFields);
});
