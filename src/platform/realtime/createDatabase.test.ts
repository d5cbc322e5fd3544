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
  watch: jest.fn((path: string, _listener: unknown, refuse: () => void) => {
    mockOpen.set(path, refuse);
    return () => mockOpen.delete(path);
  }),
}));

const mockOpen = new Map<string, () => void>();
const { signIn, reconnect } = jest.mocked(connection);
const later = (ms: number) => jest.advanceTimersByTimeAsync(ms);
const database = createDatabase(async () => connection);
const stops: (() => void)[] = [];
const follow = (path: string) => void stops.push(database.watchValue(path, () => {}));

jest.spyOn(console, 'info').mockImplementation(() => {});
jest.spyOn(console, 'warn').mockImplementation(() => {});

afterEach(() => {
  for (const stop of stops.splice(0)) stop();
});

it('signs in once for all, tries again ever more rarely, and at once when the network is back', async () => {
  signIn.mockRejectedValue(new Error('no network'));
  follow('queue');
  follow('files');
  await later(0);
  expect(signIn).toHaveBeenCalledTimes(1);
  await later(1000);
  expect(signIn).toHaveBeenCalledTimes(2);
  await later(1999);
  expect(signIn).toHaveBeenCalledTimes(2);
  expect(mockOpen.size).toBe(0);

  const tell = jest.mocked(watchConnectivity).mock.calls[0]?.[0];
  signIn.mockResolvedValue({} as Awaited<ReturnType<typeof signIn>>);
  tell?.(false);
  tell?.(true);
  await later(0);
  expect([...mockOpen.keys()]).toEqual(['queue', 'files']);

  stops.shift()?.();
  expect([...mockOpen.keys()]).toEqual(['files']);
});

it('follows a node anew when the database has refused it', async () => {
  follow('queue');
  await later(0);
  const refuse = mockOpen.get('queue');
  mockOpen.clear();
  refuse?.();
  await later(1000);
  expect([...mockOpen.keys()]).toEqual(['queue']);
});

it('renews the connection with each return to the front', async () => {
  follow('queue');
  await later(0);
  reconnect.mockClear();
  const tell = jest.mocked(watchAppState).mock.calls[0]?.[0];
  // A system dialog does not count as leaving the app.
  for (const state of ['inactive', 'active'] as const) tell?.(state);
  expect(reconnect).not.toHaveBeenCalled();
  for (const state of ['inactive', 'background', 'inactive', 'active'] as const) tell?.(state);
  expect(reconnect).toHaveBeenCalledTimes(1);
});
