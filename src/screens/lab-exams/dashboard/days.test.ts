import { daysOf, markOf, monthAfter } from './days';

it('lists the days of a month, with gaps before its first weekday', () => {
  const days = daysOf('2024-02');
  expect(days.slice(0, 5)).toEqual([undefined, undefined, undefined, undefined, '2024-02-01']);
  expect(days.at(-1)).toBe('2024-02-29');
});

it.each([
  ['2024-12', 1, '2025-01'],
  ['2024-01', -1, '2023-12'],
])('the month %s moved by %d is %s', (month, steps, next) => {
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
])('the mark of %s in a period from %s to %s is: %s', (day, from, to, mark) => {
  expect(markOf(day, from, to)).toBe(mark);
});
