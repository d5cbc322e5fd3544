export type RealtimeDatabase = {
  /**
   * Tells the value of a node, null where there is none, and again after each change. Goes on after a lost
   * connection. Returns what ends this watch and no other.
   */
  watchValue(path: string, listener: (value: unknown) => void): () => void;
};
