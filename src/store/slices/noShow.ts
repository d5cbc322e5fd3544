import { createAction, createReducer } from '@reduxjs/toolkit';
import type { RootState } from '../rootReducer';

/** True from the return to the queue after a missed call until the platform has deleted its record of that call. */
export const setIsNoShow = createAction('@noShow/SET_IS_NO_SHOW', (isNoShow: boolean) => ({
  payload: { isNoShow },
}));

export const noShowReducer = createReducer({ isNoShow: false }, (builder) => {
  builder.addCase(setIsNoShow, (state, { payload }) => {
    state.isNoShow = payload.isNoShow;
  });
});

export const selectIsNoShow = (state: RootState) => state.noShow.isNoShow;
