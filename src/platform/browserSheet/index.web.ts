import type { BrowserSheet } from './types';

export const { openInSheet, closeSheet }: BrowserSheet = {
  async openInSheet(address) {
    const page = open(address, '_blank');
    if (!page) return false;
    page.opener = null;
    return true;
  },
  // The page is a separate tab, which the patient closes.
  closeSheet: async () => {},
};
