import type { ReadStoreVersion } from './types';

/** Browsers always have the newest version. */
export const readStoreVersion: ReadStoreVersion = async () => undefined;
