import { amountAfter } from './currencyMask';

const dollars = { currency: 'US$ ', currencyDivider: ',' };

it.each([
  ['groups a thousand', '1234', '123', {}, '1.234'],
  ['regroups a million', '1.2345678', '1.234.567', {}, '12.345.678'],
  ['regroups after a deletion', '1.23', '1.234', {}, '123'],
  ['keeps decimals as typed', '1.234,5', '1.234,', {}, '1.234,5'],
  ['rejects a second decimal mark', '1.234,5,', '1.234,5', {}, '1.234,5'],
  ['rejects a group separator after the decimal mark', '1,5.', '1,5', {}, '1,5'],
  ['rejects a letter', '12a', '12', {}, undefined],
  ['groups with "," for dollars', 'US$ 1234567', 'US$ 123,456', dollars, 'US$ 1,234,567'],
  ['adds the currency', '5', '', dollars, 'US$ 5'],
  ['rejects a partly deleted currency', 'US 5', 'US$ 5', dollars, undefined],
])('%s', (_, typed, before, currency, shown) => {
  expect(amountAfter(typed, before, currency)).toBe(shown);
});
