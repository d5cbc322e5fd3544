import { pauseLeft } from './pauseLeft';

const minute = 60_000;

it.each([
  ['has just begun', 0, 80_000],
  ['has just begun, by a clock that is a second behind', -1000, 80_000],
  ['began a minute ago', minute, 20_000],
  ['is over', 2 * minute, 0],
  ['began before the clock was put back by an hour', -59 * minute, 0],
])('a pause that %s', (_, elapsed, left) => {
  const startedAt = Date.now();
  expect(pauseLeft(startedAt, 80_000, startedAt + elapsed)).toBe(left);
});
