/*
 * Drives a running platform with the Firebase client, from the sign-in to the values of a
 * subscription. Each test gets its own platform and its own app. Values are written over HTTP with
 * `write` and arrive in the queue that `subscribe` keeps, so a test takes them in order with
 * `next`.
 */
import { deleteApp, initializeApp } from 'firebase/app';
import {
  connectAuthEmulator,
  getAuth,
  initializeAuth,
  inMemoryPersistence,
  signInWithEmailAndPassword,
} from 'firebase/auth';
import { getDatabase, onValue, ref } from 'firebase/database';
import { startPlatform } from '../main';
import { settingsFor } from '../settings';

let platform: Awaited<ReturnType<typeof startPlatform>>;
let app: ReturnType<typeof initializeApp>;

beforeEach(async () => {
  platform = await startPlatform({ port: 0, brand: 'velmora', appDir: '' });
  const { EXPO_PUBLIC_REALTIME_URL, EXPO_PUBLIC_FIREBASE_API_KEY } = settingsFor(platform.origin);
  app = initializeApp({ apiKey: EXPO_PUBLIC_FIREBASE_API_KEY, databaseURL: EXPO_PUBLIC_REALTIME_URL });
});

afterEach(async () => {
  // The client keeps its session in memory even after `deleteApp`.
  await getAuth(app).signOut();
  await deleteApp(app);
  await platform.close();
});

function signIn(password: string | undefined) {
  // Must come before any other use of the app's auth, and the emulator address must be set before
  // the first sign-in request.
  const auth = initializeAuth(app, { persistence: inMemoryPersistence });
  connectAuthEmulator(auth, platform.origin, { disableWarnings: true });
  return signInWithEmailAndPassword(
    auth,
    settingsFor(platform.origin).EXPO_PUBLIC_REALTIME_EMAIL ?? '',
    password ?? '',
  );
}

const write = (path: string, value: unknown) =>
  fetch(`${platform.origin}/control/realtime/${path}`, { method: 'PUT', body: JSON.stringify(value) });

/** Subscribes to a node. `next` resolves to the next value, or to the error message of a refusal. */
function subscribe(path: string) {
  const received: unknown[] = [];
  const waiting: ((value: unknown) => void)[] = [];
  // A value goes to the oldest waiting `next`, or is kept until one asks, so at most one of the
  // two lists has entries.
  const receive = (value: unknown) => (waiting.length > 0 ? waiting.shift()?.(value) : received.push(value));
  const stop = onValue(
    ref(getDatabase(app), path),
    (snapshot) => receive(snapshot.val()),
    (error) => receive(error.message),
  );
  const next = () =>
    received.length > 0 ? Promise.resolve(received.shift()) : new Promise((resolve) => waiting.push(resolve));
  return { next, stop };
}

test('the database client receives every change of the nodes it subscribes to, and of no others', async () => {
  await signIn(settingsFor(platform.origin).EXPO_PUBLIC_REALTIME_PASSWORD);
  const queue = subscribe('queue/7');
  expect(await queue.next()).toBeNull();

  // The write to the neighbour must bring nothing. If it did, the next value taken would be null
  // again, not `{ place: 3 }`.
  await write('queue/8/place', 1);
  await write('queue/7/place', 3);
  expect(await queue.next()).toEqual({ place: 3 });
  // Replaces the whole `queue` branch, so `queue/8` goes too. `note` is null and therefore absent
  // from the value received.
  await write('queue', { 7: { place: 2, note: null } });
  expect(await queue.next()).toEqual({ place: 2 });

  const place = subscribe('queue/7/place');
  expect(await place.next()).toBe(2);
  queue.stop();
  await write('queue/7/place', 1);
  expect(await place.next()).toBe(1);
  // Removing a node two levels above the subscription must still reach it, as null.
  await write('queue', null);
  expect(await place.next()).toBeNull();
});

test('the database client can renew its session', async () => {
  const { user } = await signIn(settingsFor(platform.origin).EXPO_PUBLIC_REALTIME_PASSWORD);
  // `true` forces a renewal, so a request is made although the current token has not expired.
  expect(await user.getIdToken(true)).toBeTruthy();
});

test('a wrong password is refused, and without a sign-in the database cannot be read', async () => {
  await expect(signIn('guess')).rejects.toMatchObject({ code: 'auth/invalid-credential' });
  expect(await subscribe('queue').next()).toMatch(/permission_denied/);
});
