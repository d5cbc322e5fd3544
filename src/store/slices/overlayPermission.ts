/*
 * Holds one flag that is false until storeOverlayPermission reports a value. Each dispatch
 * overwrites the last value; the slice does not ask the system for the permission itself.
 */
import { createAction, createReducer } from '@reduxjs/toolkit';
import type { RootState } from '../rootReducer';

export const storeOverlayPermission = createAction(
  '@overlayPermission/STORE_OVERLAY_PERMISSION',
  (overlayPermission: boolean) => ({ payload: { overlayPermission } }),
);

export const overlayPermissionReducer = createReducer({ overlayPermission: false }, (builder) => {
  builder.addCase(storeOverlayPermission, (state, { payload }) => {
    state.overlayPermission = payload.overlayPermission;
  });
});

export const selectOverlayPermission = (state: RootState) => state.overlayPermission.overlayPermission;
