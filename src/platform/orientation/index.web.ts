import type { Orientation } from './types';

/** Only a page that fills the whole screen may turn it, and ours never does. */
export const { lockPortrait }: Orientation = { lockPortrait: async () => {} };
