export type LaunchLink = {
  /** The link that started the app; the same answer for the whole run. */
  readLaunchLink(): Promise<string | null>;
  /** Whether the system has handed over the link of an earlier launch again, as Android does. */
  isRedelivery(): boolean;
  /** Hears every link opened while the app runs. Returns what ends the watch. */
  watchLinks(listener: (link: string) => void): () => void;
};
