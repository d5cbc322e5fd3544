import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { Platform } from 'react-native';
import { Provider } from 'react-redux';
import { askForDisplayOverOtherAppsPermission } from '@/platform/wakeUp';
import { store } from '@/store';
import { selectOverlayPermission } from '@/store/slices/overlayPermission';

jest.mock('@react-navigation/native', () => ({
  ...jest.requireActual('@react-navigation/native'),
  useIsFocused: () => true,
}));
jest.mock('@/platform/wakeUp', () => ({ askForDisplayOverOtherAppsPermission: jest.fn() }));

jest.useFakeTimers();
// Only Android has this permission, and the module reads the system's name when it is imported.
jest.replaceProperty(Platform, 'OS', 'android');
const { OverlayPermission }: typeof import('./OverlayPermission') = require('./OverlayPermission');

const question = () => screen.queryByText('Permitir');
const wait = (ms: number) => act(() => jest.advanceTimersByTimeAsync(ms));

it.each([
  ['keeps the question open if the request fails', () => Promise.reject(new Error()), false, true],
  ['asks again next time after a refusal', async () => false, false, false],
  ['does not ask again once the permission is granted', async () => true, true, false],
])('%s', async (_, answer, isGranted, isOpen) => {
  jest.mocked(askForDisplayOverOtherAppsPermission).mockImplementation(answer);
  const login = () => (
    <Provider store={store}>
      <OverlayPermission />
    </Provider>
  );
  const { unmount } = render(login());
  await wait(2900);
  expect(question()).toBeNull();
  await wait(100);
  // The card ignores taps at first, because they may have been meant for what was below it.
  await wait(500);

  fireEvent.press(screen.getByText('Permitir'));
  await wait(300);
  expect(selectOverlayPermission(store.getState())).toBe(isGranted);
  expect(question() !== null).toBe(isOpen);

  unmount();
  render(login());
  await wait(3000);
  expect(question() === null).toBe(isGranted);
});
