import type { Updates } from './types';

/** Browsers load the newest app with the page. */
export const { isUpdateAvailable, forbidRestart, allowRestart }: Updates = {
  isUpdateAvailable: async () => false,
  forbidRestart: () => {},
  allowRestart: async () => false,
};
