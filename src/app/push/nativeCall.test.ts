import { endNativeCalls, ringNatively } from './nativeCall';

const mockSteps: string[] = [];
let mockShow = () => {};
jest.mock('@/platform/callDisplay', () => ({
  callDisplay: {
    isBusy: async () => false,
    watchCalls: async () => {},
    showIncomingCall: () =>
      new Promise<void>((resolve) => {
        mockShow = () => {
          mockSteps.push('shown');
          resolve();
        };
      }),
    endAllCalls: () => mockSteps.push('ended'),
  },
}));

const call = { callerName: 'Helena', professional: 'Helena', onAnswered() {} };

beforeEach(() => {
  jest.useFakeTimers();
  mockSteps.length = 0;
});
afterEach(() => jest.useRealTimers());

it.each([
  ['ends a call that was cancelled before the system could show it', true, ['ended', 'shown', 'ended']],
  ['goes on ringing after the end of an earlier call', false, ['ended', 'shown']],
])('%s', async (_, endsDuringStart, steps) => {
  if (!endsDuringStart) endNativeCalls();
  const ringing = ringNatively(call);
  await jest.advanceTimersByTimeAsync(0);
  if (endsDuringStart) endNativeCalls();
  mockShow();
  await ringing;
  expect(mockSteps).toEqual(steps);
});
