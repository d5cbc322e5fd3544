import { daysOf, markOf, monthAfter } from './days';

it('a month begins on its weekday and ends on its last day', () => {
  const days = daysOf('2024-02');
  expect(days.slice(0, 5)).toEqual([undefined, undefined, undefined, undefined, '2024-02-01']);
  expect(days.at(-1)).toBe('2024-02-29');
});

it.each([
  ['2024-12', 1, '2025-01'],
  ['2024-01', -1, '2023-12'],
])('%s, %d further: %s', (month, steps, next) => {
  expect(monthAfter(month, steps)).toBe(next);
});

it.each([
  ['2023-05-03', '2023-05-03', '2023-05-10', 'first'],
  ['2023-05-07', '2023-05-03', '2023-05-10', 'between'],
  ['2023-05-10', '2023-05-03', '2023-05-10', 'last'],
  ['2023-05-11', '2023-05-03', '2023-05-10', undefined],
  ['2023-05-10', undefined, '2023-05-10', 'only'],
  ['2023-05-09', undefined, '2023-05-10', undefined],
  ['2023-05-10', '2023-05-10', '2023-05-10', 'only'],
])('%s in a period from %s to %s: %s', (day, from, to, mark) => {
  expect(markOf(day, from, to)).toBe(mark);
});
