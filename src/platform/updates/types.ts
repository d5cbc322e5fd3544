export type Updates = {
  /** Looks for a newer app. One that is found is downloaded at once, and installed by a restart. */
  isUpdateAvailable(): Promise<boolean>;
  /** A downloaded app waits from now on. */
  forbidRestart(): void;
  /** Waits for the download and restarts. Resolves to false when there is no new app to restart into. */
  allowRestart(): Promise<boolean>;
};
