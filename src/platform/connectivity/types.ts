export type Connectivity = {
  /** Hears every change, and first the state as it is. Returns what ends the watch. */
  watchConnectivity(listener: (isConnected: boolean) => void): () => void;
  /** A state that the device can't tell counts as connected. */
  isConnected(): Promise<boolean>;
};
