import { delay } from '@/core/time/delay';
import type { Coordinates } from './types';

/** How old (ms) a known position may be. */
export const maxAge = 300_000;

/**
 * How long (ms) to search. Indoors, a phone may need much longer, but the reports that contain the position cannot
 * wait for it.
 */
export const longestSearch = 2000;

/** Null if the search fails or takes too long. */
export const withinLimit = (search: Promise<Coordinates>) =>
  Promise.race([search.catch(() => null), delay(longestSearch, null)]);
