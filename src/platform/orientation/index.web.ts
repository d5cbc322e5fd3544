import type { Orientation } from './types';

/** Only a page that fills the whole screen may turn it, and ours never does. */
export const { lockPortrait, lockLandscape, followDevice }: Orientation = {
  lockPortrait: async () => {},
  lockLandscape: async () => {},
  followDevice: async () => {},
};
