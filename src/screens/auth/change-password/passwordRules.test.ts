import { passwordMistake, passwordStrength } from './passwordRules';

it.each([
  ['', 0],
  ['abc', 1],
  ['aé1-aé1', 1],
  ['abcdefgh', 1],
  ['abcd1234', 2],
  ['abcdéfgh', 2],
  ['abc-1234', 3],
  ['abcé1234', 3],
])('"%s" has a strength of %d', (password, strength) => {
  expect(passwordStrength(password)).toBe(strength);
});

const tooShort = 'auth:changePassword.minPassword';

it.each([
  ['12345678', '12345678', undefined],
  ['1234567', '1234567', tooShort],
  ['12345678', '1234567', tooShort],
  ['segredo-1', 'Segredo-1', 'auth:changePassword.equalPassword'],
  ['segredo-1', 'segredo-1 ', 'auth:changePassword.equalPassword'],
])('"%s" confirmed as "%s": %s', (password, confirmation, mistake) => {
  expect(passwordMistake(password, confirmation)).toBe(mistake);
});
