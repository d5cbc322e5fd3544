import { createDatabase } from './createDatabase';

/** The one connection to the realtime database. The client comes with the first watch: who signs in does without. */
export const firebaseApp = createDatabase(() => import('./connection'));
