import { profileOf } from './profileOf';

it.each([
  ['11133', '1'],
  ['11223', '2'],
  ['11332', '3'],
  ['22331', '2'],
  ['11111', '1'],
  ['22222', '2'],
  ['33333', '3'],
])('the answers %s match profile %s', (answers, profile) => {
  expect(profileOf([...answers])).toBe(profile);
});
