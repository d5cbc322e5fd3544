/*
 * Holds the current discount and the coupon name. The two are set by separate actions, and neither
 * action touches the field of the other.
 */
import { createAction, createReducer } from '@reduxjs/toolkit';
import type { CouponType } from '@/core/api/checkout';
import type { RootState } from '../rootReducer';

type DiscountState = { discount: number; type: CouponType | null; coupon: string | null };

/** `value` is a percentage or an amount in reais, depending on `type`. 0 removes the discount. */
export const discount = createAction(
  '@discount/NEW_DISCOUNT',
  (value: number, type: CouponType = 'PERCENTUAL') => ({ payload: { value, type } }),
);
export const couponName = createAction('@discount/NEW_COUPON', (value: string | null) => ({
  payload: { value },
}));

const initialState: DiscountState = { discount: 0, type: null, coupon: null };

export const discountReducer = createReducer(initialState, (builder) => {
  builder
    .addCase(discount, (state, { payload }) => {
      state.discount = payload.value;
      // Without a discount there is no type, even if the caller passed one or the default applied.
      // `discount(10)` stores 10 with 'PERCENTUAL', and `discount(0)` stores 0 with null. The
      // coupon stays until `couponName(null)` removes it.
      state.type = payload.value === 0 ? null : payload.type;
    })
    .addCase(couponName, (state, { payload }) => {
      state.coupon = payload.value;
    });
});

export const selectDiscount = (state: RootState) => state.discount.discount;
export const selectDiscountType = (state: RootState) => state.discount.type;
export const selectCoupon = (state: RootState) => state.discount.coupon;
