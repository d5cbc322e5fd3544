import { createDatabase } from './createDatabase';

/** The one connection to the realtime database. Its client is loaded with the first watch, after the sign-in. */
export const firebaseApp = createDatabase(() => import('./connection'));
