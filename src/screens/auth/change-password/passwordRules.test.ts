import { passwordMistake } from './passwordRules';

const tooShort = 'auth:changePassword.minPassword';
const different = 'auth:changePassword.equalPassword';

it.each([
  ['accepts eight characters', '12345678', '12345678', undefined],
  ['rejects seven characters', '1234567', '1234567', tooShort],
  ['rejects a confirmation that is too short', '12345678', '1234567', tooShort],
  ['rejects another capital in the confirmation', 'segredo-1', 'Segredo-1', different],
  ['rejects an additional space in the confirmation', 'segredo-1', 'segredo-1 ', different],
])('%s', (_, password, confirmation, mistake) => {
  expect(passwordMistake(password, confirmation)).toBe(mistake);
});
