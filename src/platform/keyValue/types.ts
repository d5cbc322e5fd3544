/**
 * Storage for small plain texts that outlive the app. Not for secrets: anybody who holds the device can read them.
 */
export type KeyValue = {
  /** Null if there is no such entry, or if it cannot be read. */
  read(name: string): string | null;
  /** After this returns true, the text is saved, even if the app ends immediately. */
  write(name: string, text: string): boolean;
  remove(name: string): void;
};
