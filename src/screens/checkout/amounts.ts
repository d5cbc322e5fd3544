import type { Coupon } from '@/core/api/checkout';
import { formatPrice } from '@/core/format/formatPrice';

type Discount = Pick<Coupon, 'type' | 'value'>;

const roundToCents = (amount: number) => Math.max(0, Math.round(amount * 100) / 100);

/**
 * The amount to pay after the discount. Undefined while the price is unknown, unless the coupon covers everything.
 */
export function amountToPay(price: number | undefined, discount?: Discount): number | undefined {
  const percentage = discount?.type === 'PERCENTUAL' ? discount.value : 0;
  if (percentage >= 100) return 0;
  if (price === undefined) return undefined;
  const amount = discount?.type === 'VALOR' ? discount.value : 0;
  return roundToCents(price - (price * percentage) / 100 - amount);
}

/** For example "135,00". A dash if the amount is unknown. */
export const amountText = (amount?: number) =>
  amount === undefined ? '-' : formatPrice(roundToCents(amount));
