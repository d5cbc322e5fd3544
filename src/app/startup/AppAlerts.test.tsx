import { act, render, screen } from '@testing-library/react-native';
import { resetToTarget } from '@/core/navigation';
import { openScreens, wait } from '../../../test/openScreens';
import { AppAlerts } from './AppAlerts';

let mockReport: (isConnected: boolean) => void;
jest.mock('@/platform/connectivity', () => ({
  watchConnectivity(listener: typeof mockReport) {
    mockReport = listener;
    return () => {};
  },
}));
let mockPhase = 'active';
let mockPhaseListener: () => void;
jest.mock('react-native/Libraries/AppState/AppState', () => ({
  __esModule: true,
  default: {
    get currentState() {
      return mockPhase;
    },
    addEventListener(_: string, listener: () => void) {
      mockPhaseListener = listener;
      return { remove() {} };
    },
  },
}));
jest.useFakeTimers();

const connect = (isConnected: boolean) => act(() => mockReport(isConnected));
const isShown = () => screen.queryByText(/Você está sem conexão à internet/) !== null;

it.each(['CallManager', 'Torvix'] as const)(
  'reports a lost connection only while it is lost, and never over "%s"',
  async (call) => {
    await openScreens({}, { name: 'BottomTabs' });
    render(<AppAlerts />);
    connect(false);
    await wait(1900);
    connect(true);
    await wait(2000);
    expect(isShown()).toBe(false);

    connect(false);
    await wait(2000);
    expect(isShown()).toBe(true);
    connect(true);
    await wait(1000);
    expect(isShown()).toBe(false);

    connect(false);
    await wait(2000);
    expect(isShown()).toBe(true);
    act(() => resetToTarget({ name: call } as Parameters<typeof resetToTarget>[0]));
    await wait(1000);
    expect(isShown()).toBe(false);
  },
);

it('gives the network time to recover when the patient comes back to the app', async () => {
  await openScreens({}, { name: 'BottomTabs' });
  render(<AppAlerts />);
  const enterPhase = (phase: string) => {
    mockPhase = phase;
    act(() => mockPhaseListener());
  };
  enterPhase('background');
  connect(false);
  await wait(60_000);
  enterPhase('active');
  await wait(1900);
  expect(isShown()).toBe(false);
  connect(true);
  await wait(1000);
  expect(isShown()).toBe(false);
});
