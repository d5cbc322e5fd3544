/*
 * Keeps three separate lists of files: two that grow by merging and one that is replaced on each
 * store. Incoming data may be a list, a keyed node or key and file pairs, and `filesOf` turns all
 * of these into a plain list first. The queue and the schedule share the same helpers, which
 * change the draft list they are given in place.
 */
import { createAction, createReducer } from '@reduxjs/toolkit';
import { fileIdOf, hasFileId } from '@/core/api/fileIds';
import type { Id } from '@/core/api/types';
import type { RootState } from '../rootReducer';
import type { StoredAttachment } from '../types';

type AttachmentsState = {
  /** Files for the queue. */
  attachments: StoredAttachment[];
  /** Files for the scheduled appointment that the patient is waiting for. */
  attachmentsOfSchedule: StoredAttachment[];
  /**
   * Unlike the other two lists, this one is overwritten by each store, so an empty or null answer
   * empties it.
   */
  attachmentsUploaded: StoredAttachment[];
};

/** A list, a node of the realtime database, or the [key, file] pairs of such a node. */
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

/**
 * The helpers return nothing, which tells Immer to keep the changed draft. If one returned its
 * list, Immer would throw, because a reducer may not both change the draft and return a new value.
 */
export const attachmentsReducer = createReducer(initialState, (builder) => {
  builder
    .addCase(storeAttachment, ({ attachments }, { payload }) => merge(attachments, payload?.attachment))
    .addCase(removeAttachment, ({ attachments }, { payload }) => remove(attachments, payload.attachmentId))
    .addCase(clearAttachments, ({ attachments }) => clear(attachments))
    .addCase(storeAttachmentUploaded, (state, { payload }) => {
      state.attachmentsUploaded = filesOf(payload.attachmentsUploaded);
    })
    .addCase(storeAttachmentOfSchedule, ({ attachmentsOfSchedule }, { payload }) =>
      merge(attachmentsOfSchedule, payload?.attachmentsOfSchedule),
    )
    .addCase(removeAttachmentOfSchedule, ({ attachmentsOfSchedule }, { payload }) =>
      remove(attachmentsOfSchedule, payload.attachmentId),
    )
    .addCase(clearAttachmentsOfSchedule, ({ attachmentsOfSchedule }) => clear(attachmentsOfSchedule));
});

/** Adds new files. If the platform returns a known file, its upload has finished. */
function merge(stored: StoredAttachment[], incoming: Incoming | undefined) {
  // A copy of the list as it was before this call, so files are compared only with earlier ones
  // and not with each other. Its elements are still drafts, so setting `loading` on them below
  // changes the state.
  const known = [...stored];
  for (const file of filesOf(incoming)) {
    // Ids are compared as text, so 12 and "12" are the same file. A file whose id gives an empty
    // text matches nothing and is always added.
    const id = String(fileIdOf(file));
    const same = id === '' ? [] : known.filter((other) => String(fileIdOf(other)) === id);
    for (const other of same) other.loading = false;
    // A known file keeps its stored record, and only its `loading` changes. The incoming copy is
    // dropped.
    if (same.length === 0) stored.push(file);
  }
}

function remove(stored: StoredAttachment[], attachmentId: Id) {
  // Runs backwards because `splice` moves later files down. With matches at 1 and 2, removing 2
  // first leaves 1 in place, whereas a forward loop would skip the second match.
  for (let place = stored.length - 1; place >= 0; place--) {
    if (hasFileId(stored[place] ?? {}, attachmentId)) stored.splice(place, 1);
  }
}

function clear(stored: StoredAttachment[]) {
  // Empties the array in place, since the helper has no access to the slice and assigning a new
  // array to the parameter would change nothing.
  stored.length = 0;
}

/**
 * The realtime database returns a node with small numbers as keys as a list with gaps. Only records may pass, because
 * every list of files reads their fields.
 */
function filesOf(incoming: Incoming | undefined): StoredAttachment[] {
  // A null or missing node gives an empty list. `{ a: f1, b: f2 }` gives `[f1, f2]`, and the pair
  // `['a', f1]` is reduced to `f1` below.
  const entries = Array.isArray(incoming) ? incoming : Object.values(incoming ?? {});
  return entries
    .map((entry) => (Array.isArray(entry) ? entry[1] : entry))
    .filter((file) => typeof file === 'object' && file !== null);
}

export const selectAttachments = (state: RootState) => state.attachments.attachments;
export const selectAttachmentsOfSchedule = (state: RootState) => state.attachments.attachmentsOfSchedule;
