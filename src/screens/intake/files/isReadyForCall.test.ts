import type { PermissionAnswer } from '@/platform/permissions/types';
import { isReadyForCall } from './isReadyForCall';

it.each<[string, PermissionAnswer[], boolean]>([
  ['ready when all permissions are granted', ['granted', 'granted', 'granted'], true],
  [
    'ready on newer phones, which have no permission for the storage',
    ['granted', 'granted', 'unavailable'],
    true,
  ],
  ['not ready when the app can still ask for one', ['granted', 'denied', 'granted'], false],
  ['not ready when one is blocked', ['granted', 'blocked', 'unavailable'], false],
  ['not ready in a browser, which reports none', ['unavailable', 'unavailable', 'unavailable'], false],
])('%s', (_, answers, isReady) => {
  expect(isReadyForCall(answers)).toBe(isReady);
});
