import { applyMask, caretInMasked, masks } from './mask';

describe('applyMask', () => {
  it.each([
    ['a whole phone number', '11987654321', masks.phone, '(11) 98765-4321'],
    ['the same number, already formatted', '(11) 98765-4321', masks.phone, '(11) 98765-4321'],
    ['no literal behind the last character', '(11) ', masks.phone, '(11'],
    ['a date', '24121980', masks.date, '24/12/1980'],
    ['surplus characters follow bare', '12345', masks['short-date'], '12/345'],
    ['letters fit into slots, signs go', '12a!4', masks.cpf, '12a.4'],
    ['nothing stays nothing', '', masks.cpf, ''],
  ])('%s', (_, text, mask, expected) => {
    expect(applyMask(text, mask)).toBe(expected);
  });
});

describe('caretInMasked', () => {
  it.each([
    ['typed at the end, a literal was added', '(11', 3, '(11', 3],
    ['typed at the end behind a new literal', '(119', 4, '(11) 9', 6],
    ['typed in the middle', '(11) 9|98765-432', 6, '(11) 99876-5432', 6],
    ['a deleted literal lets the caret pass it', '(11)98765', 4, '(11) 98765', 3],
    ['at the very start', '1) 98765', 0, '(19) 8765', 0],
  ])('%s', (_, typed, caret, masked, expected) => {
    expect(caretInMasked(typed.replace('|', ''), caret, masked)).toBe(expected);
  });
});
