export type LaunchLink = {
  /** The link that started the app; the same answer for the whole run. */
  readLaunchLink(): Promise<string | null>;
  /** Hears every link opened while the app runs. Returns what ends the watch. */
  watchLinks(listener: (link: string) => void): () => void;
};
