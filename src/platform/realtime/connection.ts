import { getApps, initializeApp } from 'firebase/app';
import {
  connectAuthEmulator,
  initializeAuth,
  inMemoryPersistence,
  signInWithEmailAndPassword,
} from 'firebase/auth';
import { forceWebSockets, getDatabase, goOffline, goOnline, onValue, ref } from 'firebase/database';
import { environment } from '@/core/environment';
import { setClockDelay } from './platformTime';

const app = getApps()[0] ?? initializeApp(environment.firebase);
const auth = initializeAuth(app, { persistence: inMemoryPersistence });
if (environment.realtimeAuthUrl) {
  connectAuthEmulator(auth, environment.realtimeAuthUrl, { disableWarnings: true });
}
// After a lost connection, browsers would fall back to long polling, which not every server supports.
forceWebSockets();
const database = getDatabase(app);

// The client itself provides this node, so it can be read before the sign-in. It has no value until the first connection.
onValue(ref(database, '.info/serverTimeOffset'), (node) => setClockDelay(node.val()));

export const signIn = () =>
  signInWithEmailAndPassword(auth, environment.realtimeEmail, environment.realtimePassword);

/** `onRefused`: called when the database has refused this subscription. */
export const watch = (path: string, listener: (value: unknown) => void, onRefused: () => void) =>
  onValue(ref(database, path), (node) => listener(node.val()), onRefused);

/**
 * Call this when the network or the patient is back. On phones the client does not notice, and would
 * wait for minutes.
 */
export function reconnect() {
  goOffline(database);
  goOnline(database);
}
