export type RealtimeDatabase = {
  /**
   * Tells the value of a node, null where there is none, and again after each change, for as long as it
   * takes: a lost connection is found again without a word. Returns what ends this watch and no other.
   */
  watchValue(path: string, listener: (value: unknown) => void): () => void;
};
