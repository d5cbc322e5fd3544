/*
 * Holds the saved cards and whether they are being loaded. The list starts empty instead of null,
 * so it can't show by itself whether a load has taken place.
 */
import { createAction, createReducer } from '@reduxjs/toolkit';
import type { SavedCard } from '@/core/api/types';

type CreditCardListState = { creditCardList: SavedCard[] | null | undefined; loading: boolean };

export const creditCardListRequest = createAction('@creditCardList/CREDIT_CARD_LIST_REQUEST');
export const creditCardListSuccess = createAction(
  '@creditCardList/CREDIT_CARD_LIST_SUCCESS',
  (creditCardList: CreditCardListState['creditCardList']) => ({ payload: { creditCardList } }),
);
export const creditCardListFailure = createAction('@creditCardList/CREDIT_CARD_LIST_FAILURE');
export const selectedCardToPay = createAction(
  '@creditCardList/SELECTED_CARD_TO_PAY',
  (selectedCard: SavedCard) => ({ payload: { selectedCard } }),
);

/**
 * Also the state after a failed load. A failure therefore drops cards that were loaded earlier, so
 * old cards don't remain on offer after it.
 */
const initialState: CreditCardListState = { creditCardList: [], loading: false };

export const creditCardListReducer = createReducer(initialState, (builder) => {
  builder
    .addCase(creditCardListRequest, (state) => {
      state.loading = true;
    })
    .addCase(creditCardListSuccess, (_, { payload }) => ({ ...payload, loading: false }))
    .addCase(creditCardListFailure, () => initialState);
});
