export type LaunchLink = {
  /** The link that has started the app. The same value during the whole run. */
  readLaunchLink(): Promise<string | null>;
  /** Whether the system has delivered the link of an earlier launch again, as Android does. */
  isRedelivery(): boolean;
  /** Subscribes to links that are opened while the app runs. Returns the unsubscribe function. */
  watchLinks(listener: (link: string) => void): () => void;
};
