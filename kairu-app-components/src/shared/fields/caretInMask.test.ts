import { caretInMask } from './caretInMask';

it.each([
  ['stays at the end when a literal was put in', '(119', 4, '(11) 9', 6],
  ['stays behind a digit typed in the middle', '(11) 998765-432', 6, '(11) 99876-5432', 6],
  ['passes a literal that comes back after its deletion', '(11)98765', 4, '(11) 98765', 3],
  ['stays at the start', '1) 98765', 0, '(19) 8765', 0],
])('%s', (_, typed, caret, masked, expected) => {
  expect(caretInMask(typed, caret, masked)).toBe(expected);
});
