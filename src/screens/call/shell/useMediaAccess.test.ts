import { act, renderHook } from '@testing-library/react-native';
import { AppState, Linking } from 'react-native';
import { checkPermission, requestPermissions } from '@/platform/permissions';
import type { PermissionAnswer, PermissionName } from '@/platform/permissions/types';
import { useMediaAccess } from './useMediaAccess';

jest.mock('@/platform/permissions', () => ({ checkPermission: jest.fn(), requestPermissions: jest.fn() }));
jest.useFakeTimers();

const answer = (camera: PermissionAnswer) =>
  jest
    .mocked(requestPermissions)
    .mockResolvedValue({ camera, microphone: 'granted' } as Record<PermissionName, PermissionAnswer>);

it('requests a refused permission again after a visit to the settings', async () => {
  const watch = jest.spyOn(AppState, 'addEventListener');
  jest.spyOn(Linking, 'openSettings').mockResolvedValue();
  // Also the answer of a check if the patient has chosen "ask every time".
  jest.mocked(checkPermission).mockResolvedValue('denied');
  answer('blocked');
  const { result } = renderHook(useMediaAccess);
  await act(() => jest.advanceTimersByTimeAsync(1000));
  expect(result.current.access).toBe('refused');

  answer('granted');
  result.current.openSettings();
  result.current.openSettings();
  await act(async () => {
    for (const [, listener] of watch.mock.calls) listener('active');
  });
  expect(result.current.access).toBe('granted');
  expect(Linking.openSettings).toHaveBeenCalledTimes(1);
});
