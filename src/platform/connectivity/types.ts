export type Connectivity = {
  /** Calls the listener with the present state, and again after each change. Returns the unsubscribe function. */
  watchConnectivity(listener: (isConnected: boolean) => void): () => void;
  /** Counts as connected if the device does not know. */
  isConnected(): Promise<boolean>;
};
