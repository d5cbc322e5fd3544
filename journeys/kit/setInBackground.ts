import type { Page } from '@playwright/test';

/** Moves the app to the background, or back to the front. */
export const setInBackground = (page: Page, isInBackground: boolean) =>
  page.evaluate(
    (state) => {
      Object.defineProperty(document, 'visibilityState', { value: state, configurable: true });
      document.dispatchEvent(new Event('visibilitychange'));
    },
    isInBackground ? 'hidden' : 'visible',
  );
