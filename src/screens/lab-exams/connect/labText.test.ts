import { chosenIn, searchIn, suggestionsFor, textOf } from './labText';

const centre = { code: '1', name: 'Lab Centro' };
const centreSouth = { code: '2', name: 'Lab Centro Sul' };
const north = { code: '3', name: 'Análises Norte' };
const labs = [centre, centreSouth, north];

it.each([
  ['', [], labs],
  ['Lab Centro', [], [centre, centreSouth]],
  ['Lab Centro;', [centre], [centreSouth, north]],
  ['Análises Norte ; Lab Centro; lab c', [centre, north], [centreSouth]],
  ['Lab Cen;', [], labs],
  ['analises', [], [north]],
])(
  'the text "%s" chooses the names that end with a semicolon, and offers the other matches',
  (text, chosen, offered) => {
    expect(chosenIn(text, labs)).toEqual(chosen);
    expect(suggestionsFor(text, labs)).toEqual(offered);
  },
);

it('writes the chosen names so that the patient can go on typing', () => {
  const text = textOf([north, centre]);
  expect(text).toBe('Análises Norte; Lab Centro; ');
  expect(chosenIn(text, labs)).toEqual([centre, north]);
  expect(searchIn(text)).toBe('');
  expect(textOf([])).toBe('');
});
