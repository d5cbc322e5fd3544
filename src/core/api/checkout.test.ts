import { fakePlatform, ok } from '../../../test/fakePlatform';
import { applyCoupon, getPrice } from './checkout';

it.each([
  ['a number', 150, 150],
  ['a text', '150.00', 150],
  ['an empty text', '', undefined],
  ['an unreadable text', 'a combinar', undefined],
  ['a missing value', null, undefined],
])('reads %s as the price and as the value of a coupon', async (_, amount, expected) => {
  fakePlatform({
    'GET P/financeiro/obter/valores/tipo-profissional/MEDICO': ok({ valorImadiato: amount }),
    'GET R/coupons/verify/VALE': ok({ type: 'VALOR', value: amount }),
  });
  const isKnown = expected !== undefined;
  expect(await getPrice({ professionalTypeId: 'MEDICO' })).toMatchObject(
    isKnown ? { kind: 'priced', price: expected } : { kind: 'refused' },
  );
  expect(await applyCoupon('VALE')).toMatchObject(
    isKnown ? { kind: 'accepted', coupon: { value: expected } } : { kind: 'refused' },
  );
});
