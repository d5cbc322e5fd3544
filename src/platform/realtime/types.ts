export type RealtimeDatabase = {
  /**
   * Calls the listener with the value of a node (null if there is none), and again after each change. Continues after
   * a lost connection. Returns the function that ends only this subscription.
   */
  watchValue(path: string, listener: (value: unknown) => void): () => void;
};
