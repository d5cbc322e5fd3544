import type { Share } from './types';

export const { shareText }: Share = {
  async shareText({ message, url }) {
    if (navigator.share) {
      // The message holds the address already. Who closes the sheet has changed her mind.
      await navigator.share({ text: message }).catch(() => {});
      return 'shared';
    }
    await navigator.clipboard.writeText(url);
    return 'copied';
  },
};
