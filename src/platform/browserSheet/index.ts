import { Platform } from 'react-native';
import type { BrowserSheet } from './types';

export const { openInSheet, closeSheet }: BrowserSheet = {
  async openInSheet(address, colors) {
    const { openBrowserAsync } = await import('expo-web-browser');
    try {
      const { type } = await openBrowserAsync(address, {
        readerMode: true,
        controlsColor: colors?.controls,
        toolbarColor: colors?.bar,
      });
      // "locked": another page is already open.
      return type !== 'locked';
    } catch {
      return false;
    }
  },
  async closeSheet() {
    // On Android another app shows the page, and only the patient can close it.
    if (Platform.OS !== 'ios') return;
    const { dismissBrowser } = await import('expo-web-browser');
    await dismissBrowser().catch(() => {});
  },
};
