import type { Orientation } from './types';

/** A page can only lock the orientation while it fills the whole screen, and this app never does. */
export const { lockPortrait, lockLandscape, followDevice }: Orientation = {
  lockPortrait: async () => {},
  lockLandscape: async () => {},
  followDevice: async () => {},
};
