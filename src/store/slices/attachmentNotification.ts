/*
 * Keeps the latest attachment summary in a single field. Each dispatch replaces the previous
 * summary as a whole, so summaries don't accumulate.
 */
import { createAction, createReducer } from '@reduxjs/toolkit';
import type { AttachmentSummary } from '@/core/api/types';
import type { RootState } from '../rootReducer';

export const attachmentNotification = createAction<AttachmentSummary>(
  '@attachmentNotification/ATTACHMENT_NOTIFICATION',
);

/**
 * The state before the first notification. It is exported, so a dispatch with it as the payload
 * brings the slice back to that state.
 */
export const noNewAttachments: AttachmentSummary = {
  qtdAttachments: 0,
  attendanceId: 0,
  nomeProfissional: '',
  dataHoraAtendimento: '',
};

export const attachmentNotificationReducer = createReducer({ listener: noNewAttachments }, (builder) => {
  builder.addCase(attachmentNotification, (state, { payload }) => {
    state.listener = payload;
  });
});

export const selectAttachmentNotification = (state: RootState) => state.attachmentNotification.listener;
