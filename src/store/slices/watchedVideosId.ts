/*
 * Holds one list of video ids in the store, empty at the start.
 */
import { createAction, createReducer } from '@reduxjs/toolkit';
import type { Id } from '@/core/api/types';
import type { RootState } from '../rootReducer';

export const watchedVideosId = createAction<Id[]>('@watchedVideosId/VIDEO_CONTROLLER');

const initialState: { videos: Id[] } = { videos: [] };

export const watchedVideosIdReducer = createReducer(initialState, (builder) => {
  builder.addCase(watchedVideosId, (state, { payload }) => {
    // Replaces the list instead of adding to it, so a sender must include the earlier ids that
    // should stay.
    state.videos = payload;
  });
});

export const selectWatchedVideos = (state: RootState) => state.watchedVideosId.videos;
