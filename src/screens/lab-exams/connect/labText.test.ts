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
])('"%s" chooses what it names with a semicolon, and offers the rest', (text, chosen, offered) => {
  expect(chosenIn(text, labs)).toEqual(chosen);
  expect(suggestionsFor(text, labs)).toEqual(offered);
});

it('a choice is written so that it can be typed on', () => {
  const text = textOf([north, centre]);
  expect(text).toBe('Análises Norte; Lab Centro; ');
  expect(chosenIn(text, labs)).toEqual([centre, north]);
  expect(searchIn(text)).toBe('');
  expect(textOf([])).toBe('');
});
