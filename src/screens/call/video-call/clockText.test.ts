import { clockText } from './clockText';

it.each([
  [0, '00:00'],
  [65, '01:05'],
  [3599, '59:59'],
  [3600, '01:00:00'],
  [3725, '01:02:05'],
])('shows %i seconds as %s', (seconds, text) => {
  expect(clockText(seconds)).toBe(text);
});
