export type Updates = {
  /** Looks for a newer app. If there is one, it is downloaded at once, and a restart installs it. */
  isUpdateAvailable(): Promise<boolean>;
  /** Postpones the restart. */
  forbidRestart(): void;
  /** Allows the restart, waits for the download and restarts. Resolves to false if there is no newer app. */
  allowRestart(): Promise<boolean>;
};
