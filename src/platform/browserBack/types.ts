export type BrowserBack = {
  /**
   * Subscribes to the browser's back button, which would otherwise leave the app. On phones, the navigation handles
   * the system's back button itself. If `goBack` returns false, there is no way back and the app is left after all.
   * Returns the unsubscribe function.
   */
  watchBrowserBack(goBack: () => boolean): () => void;
};
