import { caretInMask } from './caretInMask';

it.each([
  ['stays at the end when a literal is inserted', '(119', 4, '(11) 9', 6],
  ['stays after a digit that is typed in the middle', '(11) 998765-432', 6, '(11) 99876-5432', 6],
  ['moves before a deleted literal that is inserted again', '(11)98765', 4, '(11) 98765', 3],
  ['stays at the start', '1) 98765', 0, '(19) 8765', 0],
])('%s', (_, typed, caret, masked, expected) => {
  expect(caretInMask(typed, caret, masked)).toBe(expected);
});
