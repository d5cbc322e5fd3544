export type BrowserBack = {
  /**
   * Hears the browser's back button, which would otherwise leave the app. On phones the navigation hears the system's
   * by itself. False: there is no way back, so the app is left after all. Returns what ends the watch.
   */
  watchBrowserBack(goBack: () => boolean): () => void;
};
