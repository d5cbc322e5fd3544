import type { Share } from './types';

export const { shareText }: Share = {
  async shareText({ message, url }) {
    if (navigator.share) {
      // The message already contains the address. Closing the share sheet rejects, but it is no failure.
      await navigator.share({ text: message }).catch(() => {});
      return 'shared';
    }
    await navigator.clipboard.writeText(url);
    return 'copied';
  },
};
