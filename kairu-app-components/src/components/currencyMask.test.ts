import { amountAfter } from './currencyMask';

const dollars = { currency: 'US$ ', currencyDivider: ',' };

it.each([
  ['a thousand is grouped', '1234', '123', {}, '1.234'],
  ['a million is grouped anew', '1.2345678', '1.234.567', {}, '12.345.678'],
  ['a deletion groups anew', '1.23', '1.234', {}, '123'],
  ['decimals stay as typed', '1.234,5', '1.234,', {}, '1.234,5'],
  ['a second decimal mark is undone', '1.234,5,', '1.234,5', {}, '1.234,5'],
  ['a group behind the decimal mark is undone', '1,5.', '1,5', {}, '1,5'],
  ['a letter is no part of an amount', '12a', '12', {}, undefined],
  ['the other way of writing', 'US$ 1234567', 'US$ 123,456', dollars, 'US$ 1,234,567'],
  ['the currency comes by itself', '5', '', dollars, 'US$ 5'],
  ['the currency stays whole', 'US 5', 'US$ 5', dollars, undefined],
])('%s', (_, typed, before, currency, shown) => {
  expect(amountAfter(typed, before, currency)).toBe(shown);
});
