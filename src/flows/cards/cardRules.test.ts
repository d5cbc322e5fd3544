import { type CardField, cardMistake, lastDigits } from './cardRules';

const december = new Date(2026, 11, 31, 23, 59);

it.each<[string, CardField, string, ReturnType<typeof cardMistake>]>([
  ['rejects a number with 14 digits', 'cardNumber', '4242 4242 4242 42', 'invalid'],
  ['accepts a number with 15 digits', 'cardNumber', '3782 8224 6310 005', undefined],
  ['requires a number', 'cardNumber', '', 'missing'],
  ['requires a name, not only spaces', 'cardName', '  ', 'missing'],
  ['accepts a card on its last day', 'cardExpiration', '12/26', undefined],
  ['rejects a card that has expired last month', 'cardExpiration', '11/26', 'invalid'],
  ['accepts an early month of a later year', 'cardExpiration', '01/27', undefined],
  ['rejects month 13', 'cardExpiration', '13/30', 'invalid'],
  ['rejects month 00', 'cardExpiration', '00/30', 'invalid'],
  ['rejects half a date', 'cardExpiration', '12/3', 'invalid'],
  ['rejects a code of two digits', 'cardCVV', '12', 'invalid'],
  ['accepts a code of three digits', 'cardCVV', '012', undefined],
])('%s', (_, field, text, mistake) => {
  expect(cardMistake(field, text, december)).toBe(mistake);
});

it('returns the last four digits of a number of any length', () => {
  expect(['3782 8224 6310 005', '5555 5555 5555 4444'].map(lastDigits)).toEqual(['0005', '4444']);
});
