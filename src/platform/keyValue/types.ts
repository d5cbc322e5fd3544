/** Small plain texts that outlive the app. Nothing secret: anybody who holds the device can read them. */
export type KeyValue = {
  /** Null when there is no such entry or it can't be read. */
  read(name: string): string | null;
  /** Kept once this returns true, even if the app ends with the next line. */
  write(name: string, text: string): boolean;
  remove(name: string): void;
};
