import { act, render, screen } from '@testing-library/react-native';
import { resetToTarget } from '@/core/navigation';
import { openScreens, wait } from '../../../test/openScreens';
import { AppAlerts } from './AppAlerts';

let mockTell: (isConnected: boolean) => void;
jest.mock('@/platform/connectivity', () => ({
  watchConnectivity(listener: typeof mockTell) {
    mockTell = listener;
    return () => {};
  },
}));
let mockPhase = 'active';
let mockMove: () => void;
jest.mock('react-native/Libraries/AppState/AppState', () => ({
  __esModule: true,
  default: {
    get currentState() {
      return mockPhase;
    },
    addEventListener(_: string, listener: () => void) {
      mockMove = listener;
      return { remove() {} };
    },
  },
}));
jest.useFakeTimers();

const connect = (isConnected: boolean) => act(() => mockTell(isConnected));
const isTold = () => screen.queryByText(/Você está sem conexão à internet/) !== null;

it.each(['CallManager', 'Torvix'] as const)(
  'tells of a lost connection only for as long as it is lost, and never over "%s"',
  async (call) => {
    await openScreens({}, { name: 'BottomTabs' });
    render(<AppAlerts />);
    connect(false);
    await wait(1900);
    connect(true);
    await wait(2000);
    expect(isTold()).toBe(false);

    connect(false);
    await wait(2000);
    expect(isTold()).toBe(true);
    connect(true);
    await wait(1000);
    expect(isTold()).toBe(false);

    connect(false);
    await wait(2000);
    expect(isTold()).toBe(true);
    act(() => resetToTarget({ name: call } as Parameters<typeof resetToTarget>[0]));
    await wait(1000);
    expect(isTold()).toBe(false);
  },
);

it('gives the network time to come back with the patient', async () => {
  await openScreens({}, { name: 'BottomTabs' });
  render(<AppAlerts />);
  const go = (phase: string) => {
    mockPhase = phase;
    act(() => mockMove());
  };
  go('background');
  connect(false);
  await wait(60_000);
  go('active');
  await wait(1900);
  expect(isTold()).toBe(false);
  connect(true);
  await wait(1000);
  expect(isTold()).toBe(false);
});
