import { getApps, initializeApp } from 'firebase/app';
import {
  connectAuthEmulator,
  initializeAuth,
  inMemoryPersistence,
  signInWithEmailAndPassword,
} from 'firebase/auth';
import { forceWebSockets, getDatabase, goOffline, goOnline, onValue, ref } from 'firebase/database';
import { environment } from '@/core/environment';

const app = getApps()[0] ?? initializeApp(environment.firebase);
const auth = initializeAuth(app, { persistence: inMemoryPersistence });
if (environment.realtimeAuthUrl) {
  connectAuthEmulator(auth, environment.realtimeAuthUrl, { disableWarnings: true });
}
// After one lost connection a browser would go on by polling, which no phone can and not every server serves.
forceWebSockets();
const database = getDatabase(app);

export const signIn = () =>
  signInWithEmailAndPassword(auth, environment.realtimeEmail, environment.realtimePassword);

/** `onRefused`: the database no longer answers this watch. */
export const watch = (path: string, listener: (value: unknown) => void, onRefused: () => void) =>
  onValue(ref(database, path), (node) => listener(node.val()), onRefused);

/** On a phone the client hears neither that the network nor that the patient is back, and would wait minutes. */
export function reconnect() {
  goOffline(database);
  goOnline(database);
}
