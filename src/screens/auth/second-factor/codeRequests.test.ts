import { keyValue } from '@/platform/keyValue';
import {
  addItemStorage,
  deleteItemStorage,
  formatSeconds,
  readCodeRequest,
  secondsLeft,
} from './codeRequests';

const storageKey = '@rudovevivuve:mfaLastRequest';
const now = Date.parse('2026-03-04T12:00:00.000Z');
const sentAgo = (seconds: number, authenticated = false) => ({
  userId: 7,
  dateTime: new Date(now - seconds * 1000).toISOString(),
  authenticated,
});

it.each([
  ['just sent', sentAgo(0), '5:00'],
  ['sent two minutes ago', sentAgo(120), '3:00'],
  ['sent more than four minutes ago', sentAgo(250.5), '0:49'],
  ['sent almost five minutes ago', sentAgo(299.5), '0:00'],
  ['sent more than five minutes ago', sentAgo(301), '0:00'],
  ['used', sentAgo(10, true), '0:00'],
  ['sent before the clock was put back a little', sentAgo(-50), '5:00'],
  ['sent while the clock was an hour ahead', sentAgo(-3600), '0:00'],
  ['saved without a readable time', { ...sentAgo(0), dateTime: 'ontem' }, '0:00'],
  ['never sent', undefined, '0:00'],
])('shows the time left for a code that was %s', (_, request, shown) => {
  expect(formatSeconds(secondsLeft(request, now))).toBe(shown);
});

it.each(['', 'not a list', '{"userId":7}', '[null]'])('reads "%s" as an empty record', (text) => {
  keyValue.write(storageKey, text);
  expect(readCodeRequest(7)).toBeUndefined();

  addItemStorage(sentAgo(0));
  expect(readCodeRequest(7)).toEqual(sentAgo(0));
});

it('keeps one entry for each patient, the newest last', () => {
  const others = { ...sentAgo(50), userId: 8 };
  keyValue.write(storageKey, JSON.stringify([sentAgo(99), others]));

  addItemStorage(sentAgo(0));
  expect(JSON.parse(keyValue.read(storageKey) ?? '')).toEqual([others, sentAgo(0)]);

  deleteItemStorage(7);
  expect(JSON.parse(keyValue.read(storageKey) ?? '')).toEqual([others]);
});
