import { createAction, createReducer } from '@reduxjs/toolkit';
import { fieldAction, replaceFields, typeStartsWith } from '../fieldActions';
import type { RootState } from '../rootReducer';
import { noReview, type Review } from './review';

const store = fieldAction<Review>();

export const storePlatformRate = store('@ratingPlatform/STORE_PLATFORM_RATE', 'rate');
export const storePlatformImproves = store('@ratingPlatform/STORE_PLATFORM_IMPROVES', 'improves');
export const storePlatformCompliments = store('@ratingPlatform/STORE_PLATFORM_COMPLIMENTS', 'compliments');
export const storePlatformComment = store('@ratingPlatform/STORE_PLATFORM_COMMENT', 'comment');
export const clearPlatformReview = createAction('@ratingPlatform/CLEAR_PLATFORM_REVIEW');

export const ratingPlatformReducer = createReducer(noReview, (builder) => {
  builder
    .addCase(clearPlatformReview, () => noReview)
    .addMatcher(typeStartsWith('@ratingPlatform/STORE_'), replaceFields);
});

export const selectPlatformReview = (state: RootState) => state.ratingPlatform;
