import { createAction, createReducer } from '@reduxjs/toolkit';
import { fieldAction } from '../fieldAction';
import type { RootState } from '../rootReducer';
import { noReview, type Review } from './review';

const store = fieldAction<Review>();

export const storeProfessionalRate = store('@rating/STORE_PROFESSIONAL_RATE', 'rate');
export const storeProfessionalImproves = store('@rating/STORE_PROFESSIONAL_IMPROVES', 'improves');
export const storeProfessionalCompliments = store('@rating/STORE_PROFESSIONAL_COMPLIMENTS', 'compliments');
export const storeProfessionalComment = store('@rating/STORE_PROFESSIONAL_COMMENT', 'comment');
export const clearProfessionalReview = createAction('@rating/CLEAR_PROFESSIONAL_REVIEW');

export const ratingProfessionalReducer = createReducer(noReview, (builder) => {
  for (const action of [
    storeProfessionalRate,
    storeProfessionalImproves,
    storeProfessionalCompliments,
    storeProfessionalComment,
  ]) {
    builder.addCase(action, (state, { payload }) => void Object.assign(state, payload));
  }
  builder.addCase(clearProfessionalReview, () => noReview);
});

export const selectProfessionalReview = (state: RootState) => state.ratingProfessional;
