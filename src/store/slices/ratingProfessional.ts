/*
 * Holds the unfinished review of the professional, in the same shape as that of the platform and
 * with the same start value. The setters feed one prefix matcher, and clearProfessionalReview goes
 * back to noReview.
 */
import { createAction, createReducer } from '@reduxjs/toolkit';
import { fieldAction, replaceFields, typeStartsWith } from '../fieldActions';
import type { RootState } from '../rootReducer';
import { noReview, type Review } from './review';

const fieldSetter = fieldAction<Review>();

export const storeProfessionalRate = fieldSetter('@rating/STORE_PROFESSIONAL_RATE', 'rate');
export const storeProfessionalImproves = fieldSetter('@rating/STORE_PROFESSIONAL_IMPROVES', 'improves');
export const storeProfessionalCompliments = fieldSetter(
  '@rating/STORE_PROFESSIONAL_COMPLIMENTS',
  'compliments',
);
export const storeProfessionalComment = fieldSetter('@rating/STORE_PROFESSIONAL_COMMENT', 'comment');
export const clearProfessionalReview = createAction('@rating/CLEAR_PROFESSIONAL_REVIEW');

export const ratingProfessionalReducer = createReducer(noReview, (builder) => {
  builder
    .addCase(clearProfessionalReview, () => noReview)
    .addMatcher(typeStartsWith('@rating/STORE_'), replaceFields);
});

export const selectProfessionalReview = (state: RootState) => state.ratingProfessional;
