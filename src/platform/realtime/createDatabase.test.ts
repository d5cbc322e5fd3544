import { watchAppState } from '../appState';
import { watchConnectivity } from '../connectivity';
import * as connection from './connection';
import { createDatabase } from './createDatabase';

jest.useFakeTimers();
jest.mock('../appState', () => ({ watchAppState: jest.fn() }));
jest.mock('../connectivity', () => ({ watchConnectivity: jest.fn() }));
jest.mock('./connection', () => ({
  signIn: jest.fn(async () => {}),
  reconnect: jest.fn(),
  watch: jest.fn((path: string, listener: (value: unknown) => void, refuse: () => void) => {
    mockSubscriptions.set(path, refuse);
    listener(null);
    return () => mockSubscriptions.delete(path);
  }),
}));

const mockSubscriptions = new Map<string, () => void>();
const { signIn, reconnect } = jest.mocked(connection);
const later = (ms: number) => jest.advanceTimersByTimeAsync(ms);
const database = createDatabase(async () => connection);
const stops: (() => void)[] = [];
const subscribe = (path: string) => void stops.push(database.watchValue(path, () => {}));

jest.spyOn(console, 'info').mockImplementation(() => {});
jest.spyOn(console, 'warn').mockImplementation(() => {});

afterEach(() => {
  for (const stop of stops.splice(0)) stop();
});

it('signs in once for all subscriptions, retries at growing intervals, and immediately when the network is back', async () => {
  signIn.mockRejectedValue(new Error('no network'));
  subscribe('queue');
  subscribe('files');
  await later(0);
  expect(signIn).toHaveBeenCalledTimes(1);
  await later(1000);
  expect(signIn).toHaveBeenCalledTimes(2);
  await later(1999);
  expect(signIn).toHaveBeenCalledTimes(2);
  expect(mockSubscriptions.size).toBe(0);

  const notify = jest.mocked(watchConnectivity).mock.calls[0]?.[0];
  signIn.mockResolvedValue({} as Awaited<ReturnType<typeof signIn>>);
  notify?.(false);
  notify?.(true);
  await later(0);
  expect([...mockSubscriptions.keys()]).toEqual(['queue', 'files']);

  stops.shift()?.();
  expect([...mockSubscriptions.keys()]).toEqual(['files']);
});

it('subscribes to a node again one second after each refusal by the database', async () => {
  subscribe('queue');
  await later(0);
  for (let refusals = 1; refusals <= 3; refusals += 1) {
    const refuse = mockSubscriptions.get('queue');
    mockSubscriptions.clear();
    refuse?.();
    await later(1000);
    expect([...mockSubscriptions.keys()]).toEqual(['queue']);
  }
});

it('reconnects each time the patient returns to the app', async () => {
  subscribe('queue');
  await later(0);
  reconnect.mockClear();
  const notify = jest.mocked(watchAppState).mock.calls[0]?.[0];
  // A system dialog does not count as leaving the app.
  for (const state of ['inactive', 'active'] as const) notify?.(state);
  expect(reconnect).not.toHaveBeenCalled();
  for (const state of ['inactive', 'background', 'inactive', 'active'] as const) notify?.(state);
  expect(reconnect).toHaveBeenCalledTimes(1);
});
