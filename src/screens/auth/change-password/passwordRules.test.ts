import { passwordMistake } from './passwordRules';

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
