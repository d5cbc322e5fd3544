import { createAction, createReducer } from '@reduxjs/toolkit';
import { fieldAction, replaceFields, typeStartsWith } from '../fieldActions';
import type { RootState } from '../rootReducer';
import { noReview, type Review } from './review';

const fieldSetter = fieldAction<Review>();

export const storePlatformRate = fieldSetter('@ratingPlatform/STORE_PLATFORM_RATE', 'rate');
export const storePlatformImproves = fieldSetter('@ratingPlatform/STORE_PLATFORM_IMPROVES', 'improves');
export const storePlatformCompliments = fieldSetter(
  '@ratingPlatform/STORE_PLATFORM_COMPLIMENTS',
  'compliments',
);
export const storePlatformComment = fieldSetter('@ratingPlatform/STORE_PLATFORM_COMMENT', 'comment');
export const clearPlatformReview = createAction('@ratingPlatform/CLEAR_PLATFORM_REVIEW');

/**
 * CLEAR_PLATFORM_REVIEW lies outside the STORE_ prefix, so the matcher does not run after the
 * clearing case.
 */
export const ratingPlatformReducer = createReducer(noReview, (builder) => {
  builder
    .addCase(clearPlatformReview, () => noReview)
    .addMatcher(typeStartsWith('@ratingPlatform/STORE_'), replaceFields);
});

export const selectPlatformReview = (state: RootState) => state.ratingPlatform;
