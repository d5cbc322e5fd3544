import { readPosition } from '.';

let mockHasAsked = false;
jest.mock('expo-location', () => ({
  Accuracy: {},
  getLastKnownPositionAsync: async () => null,
  // An Android phone whose location is switched off.
  getCurrentPositionAsync({ mayShowUserSettingsDialog = true }) {
    mockHasAsked ||= mayShowUserSettingsDialog;
    return new Promise(() => {});
  },
}));

it('gives up after two seconds if the location is off, and does not ask to switch it on', async () => {
  jest.useFakeTimers();
  const position = readPosition();
  await jest.advanceTimersByTimeAsync(2000);
  expect(await position).toBeNull();
  expect(mockHasAsked).toBe(false);
});
