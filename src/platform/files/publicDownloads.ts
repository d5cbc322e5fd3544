import type { PublicDownloads } from './types';

/** What an iPhone's app saves stands in a folder of its own, which the patient can open. */
export const { hasPublicDownloads, askForPublicDownloads }: PublicDownloads = {
  hasPublicDownloads: false,
  askForPublicDownloads: async () => false,
};
