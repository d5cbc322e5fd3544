import type { CouponType } from '@/core/api/checkout';
import { amountText, amountToPay } from './amounts';

const coupon = (type: CouponType, value: number) => ({ type, value });

it.each([
  ['no coupon', 89.9, undefined, '89,90'],
  ['10 %', 150, coupon('PERCENTUAL', 10), '135,00'],
  ['a percentage that has to be rounded to cents', 89.9, coupon('PERCENTUAL', 15), '76,42'],
  ['an amount of 20 reais instead of 20 %', 150, coupon('VALOR', 20), '130,00'],
  ['more reais than the price', 50, coupon('VALOR', 80), '0,00'],
  ['100 % off an unknown price', undefined, coupon('PERCENTUAL', 100), '0,00'],
  ['20 reais off an unknown price', undefined, coupon('VALOR', 20), '-'],
])('the amount to pay with %s', (_, price, discount, text) => {
  expect(amountText(amountToPay(price, discount))).toBe(text);
});
