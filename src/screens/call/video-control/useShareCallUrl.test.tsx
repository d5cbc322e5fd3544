import { act, renderHook } from '@testing-library/react-native';
import { shareText } from '@/platform/share';
import { fakePlatform, ok } from '../../../../test/fakePlatform';
import { useShareCallUrl } from './useShareCallUrl';

jest.useFakeTimers();
jest.mock('@/platform/share', () => ({ shareText: jest.fn(async () => 'shared') }));
let mockIsInCall = true;
jest.mock('@/core/navigation', () => ({
  useScreen: () => ({ navigation: { isFocused: () => mockIsInCall } }),
}));

it.each([
  ['offers the link during the call', 10_000, 1],
  ['offers no link if the call ends before the answer', 1000, 0],
  ['offers no link if the call ends before the share sheet can open', 8500, 0],
])('%s', async (_, callTime, shared) => {
  jest.mocked(shareText).mockClear();
  mockIsInCall = true;
  setTimeout(() => {
    mockIsInCall = false;
  }, callTime);
  const answer = ok('https://example.com/guest');
  fakePlatform({
    'GET R/chamada/compartilhar/link/session/Rui/true': () =>
      new Promise((resolve) => setTimeout(resolve, 8000, answer)),
  });
  const { result } = renderHook(() => useShareCallUrl('session'));
  await act(async () => {
    result.current.handleShareCallUrl('Rui');
    await jest.advanceTimersByTimeAsync(12_000);
  });
  expect(shareText).toHaveBeenCalledTimes(shared);
});
