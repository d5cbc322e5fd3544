import type { PermissionAnswer } from '@/platform/permissions/types';
import { isReadyForCall } from './isReadyForCall';

it.each<[string, PermissionAnswer[], boolean]>([
  ['all are given', ['granted', 'granted', 'granted'], true],
  ['a newer phone has no permission for the storage', ['granted', 'granted', 'unavailable'], true],
  ['one can still be asked for', ['granted', 'denied', 'granted'], false],
  ['one is blocked', ['granted', 'blocked', 'unavailable'], false],
  ['a browser has none to tell of', ['unavailable', 'unavailable', 'unavailable'], false],
])('%s', (_, answers, isReady) => {
  expect(isReadyForCall(answers)).toBe(isReady);
});
