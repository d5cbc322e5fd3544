import { isValidContact } from './contactRules';

it.each([
  ['phone', '(11) 98888-7777', true],
  ['phone', '1198888777', false],
  ['phone', '119888877777', false],
  ['phone', '11988887777a', false],
  ['email', '@', true],
  ['email', 'ana', false],
  ['email', 'ana@casa@example.com', false],
] as const)('accepts as %s "%s": %s', (kind, text, isRight) => {
  expect(isValidContact[kind](text)).toBe(isRight);
});
