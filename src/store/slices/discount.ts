import { createAction, createReducer } from '@reduxjs/toolkit';
import type { RootState } from '../rootReducer';

type DiscountState = { discount: number; coupon: string | null };

export const discount = createAction('@discount/NEW_DISCOUNT', (value: number) => ({ payload: { value } }));
export const couponName = createAction('@discount/NEW_COUPON', (value: string | null) => ({
  payload: { value },
}));

const initialState: DiscountState = { discount: 0, coupon: null };

export const discountReducer = createReducer(initialState, (builder) => {
  builder
    .addCase(discount, (state, { payload }) => {
      state.discount = payload.value;
    })
    .addCase(couponName, (state, { payload }) => {
      state.coupon = payload.value;
    });
});

export const selectDiscount = (state: RootState) => state.discount.discount;
export const selectCoupon = (state: RootState) => state.discount.coupon;
