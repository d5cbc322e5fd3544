import { codeAfter } from './CodeInput';

it.each([
  ['typing on', 'ab', 'ab1', 'ab1'],
  ['a whole code with blanks', '', ' ab1 2cd ', 'ab12cd'],
  ['a whole code behind one that was begun', 'ab', 'abab12cd', 'ab12cd'],
  ['a whole code over another', 'xxxxxx', 'ab12cd', 'ab12cd'],
  ['typing on into a full field', 'ab12cd', 'ab12cde', 'e'],
  ['taking one away', 'ab12cd', 'ab12c', 'ab12c'],
])('%s', (_, before, text, code) => {
  expect(codeAfter(before, text)).toBe(code);
});
