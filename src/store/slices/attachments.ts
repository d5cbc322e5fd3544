import { createAction, createReducer } from '@reduxjs/toolkit';
import type { Id } from '@/core/api/types';
import type { RootState } from '../rootReducer';
import type { StoredAttachment } from '../types';

type AttachmentsState = {
  /** Of the queue. */
  attachments: StoredAttachment[];
  /** Of the scheduled appointment that is waited for. */
  attachmentsOfSchedule: StoredAttachment[];
  attachmentsUploaded: StoredAttachment[];
};

/** A list, a realtime node, or such a node's [key, file] pairs. */
type Incoming =
  (StoredAttachment | [key: string, file: StoredAttachment])[] | Record<string, StoredAttachment> | null;

export const storeAttachment = createAction('@attachments/STORE_ATTACHMENT', (attachment?: Incoming) => ({
  payload: { attachment },
}));
export const removeAttachment = createAction('@attachments/REMOVE_ATTACHMENT', (attachmentId: Id) => ({
  payload: { attachmentId },
}));
export const clearAttachments = createAction('@attachments/CLEAR_ATTACHMENT');
export const storeAttachmentUploaded = createAction(
  '@attachments/STORE_ATTACHMENT_UPLOADED',
  (attachmentsUploaded?: Incoming) => ({ payload: { attachmentsUploaded } }),
);
export const storeAttachmentOfSchedule = createAction(
  '@attachments/STORE_ATTACHMENT_OF_SCHEDULE',
  (attachmentsOfSchedule?: Incoming) => ({ payload: { attachmentsOfSchedule } }),
);
export const removeAttachmentOfSchedule = createAction(
  '@attachments/REMOVE_ATTACHMENT_OF_SCHEDULE',
  (attachmentId: Id) => ({ payload: { attachmentId } }),
);
export const clearAttachmentsOfSchedule = createAction('@attachments/CLEAR_ATTACHMENT_OF_SCHEDULE');

const initialState: AttachmentsState = {
  attachments: [],
  attachmentsOfSchedule: [],
  attachmentsUploaded: [],
};

export const attachmentsReducer = createReducer(initialState, (builder) => {
  builder
    .addCase(storeAttachment, (state, { payload }) => {
      state.attachments = merged(state.attachments, payload?.attachment);
    })
    .addCase(removeAttachment, (state, { payload }) => {
      state.attachments = without(state.attachments, payload.attachmentId);
    })
    .addCase(clearAttachments, (state) => {
      state.attachments = [];
    })
    .addCase(storeAttachmentUploaded, (state, { payload }) => {
      state.attachmentsUploaded = filesOf(payload.attachmentsUploaded);
    })
    .addCase(storeAttachmentOfSchedule, (state, { payload }) => {
      state.attachmentsOfSchedule = merged(state.attachmentsOfSchedule, payload?.attachmentsOfSchedule);
    })
    .addCase(removeAttachmentOfSchedule, (state, { payload }) => {
      state.attachmentsOfSchedule = without(state.attachmentsOfSchedule, payload.attachmentId);
    })
    .addCase(clearAttachmentsOfSchedule, (state) => {
      state.attachmentsOfSchedule = [];
    });
});

/** The platform names the same id differently in its lists. */
const idOf = ({ idAnexo, codigoAnexo, id }: StoredAttachment) => {
  const known = idAnexo ?? codigoAnexo ?? id;
  return known === undefined ? undefined : String(known);
};

/** Adds the new files; a known one that comes back from the platform has finished its upload. */
function merged(stored: StoredAttachment[], incoming: Incoming | undefined) {
  const files = filesOf(incoming);
  const arrived = new Set(files.map(idOf));
  const known = new Set(stored.map(idOf));
  const isKnown = (file: StoredAttachment) => idOf(file) !== undefined && known.has(idOf(file));
  return [
    ...stored.map((file) =>
      idOf(file) !== undefined && arrived.has(idOf(file)) ? { ...file, loading: false } : file,
    ),
    ...files.filter((file) => !isKnown(file)),
  ];
}

function filesOf(incoming: Incoming | undefined): StoredAttachment[] {
  if (!incoming) return [];
  if (!Array.isArray(incoming)) return Object.values(incoming);
  return incoming.map((entry) => (Array.isArray(entry) ? entry[1] : entry));
}

function without(stored: StoredAttachment[], attachmentId: Id) {
  return stored.filter(
    ({ idAnexo, codigoAnexo, id }) =>
      ![idAnexo, codigoAnexo, id].some((name) => name !== undefined && String(name) === String(attachmentId)),
  );
}

export const selectAttachments = (state: RootState) => state.attachments.attachments;
export const selectAttachmentsOfSchedule = (state: RootState) => state.attachments.attachmentsOfSchedule;
