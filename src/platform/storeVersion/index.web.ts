import type { ReadStoreVersion } from './types';

/** A browser always has the newest version. */
export const readStoreVersion: ReadStoreVersion = async () => undefined;
