import type { PublicDownloads } from './types';

/** On iPhones the app saves files in its own folder, which the patient can open. */
export const { hasPublicDownloads, askForPublicDownloads }: PublicDownloads = {
  hasPublicDownloads: false,
  askForPublicDownloads: async () => false,
};
