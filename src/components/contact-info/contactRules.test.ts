import { isValidContact } from './contactRules';

it.each([
  ['accepts a phone number with 11 digits', 'phone', '(11) 98888-7777', true],
  ['refuses a phone number with 10 digits', 'phone', '1198888777', false],
  ['refuses a phone number with 12 digits', 'phone', '119888877777', false],
  ['refuses a phone number with a letter', 'phone', '11988887777a', false],
  ['accepts any e-mail address with one "@"', 'email', '@', true],
  ['refuses an e-mail address without "@"', 'email', 'ana', false],
  ['refuses an e-mail address with two "@"', 'email', 'ana@casa@example.com', false],
] as const)('%s', (_, kind, text, isValid) => {
  expect(isValidContact[kind](text)).toBe(isValid);
});
