import { createDatabase } from './createDatabase';

/**
 * The only connection to the realtime database. Its client is loaded with the first subscription, after the sign-in.
 */
export const firebaseApp = createDatabase(() => import('./connection'));
