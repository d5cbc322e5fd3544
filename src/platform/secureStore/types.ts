/** Storage for passwords and keys: a few short texts that only the app can read. */
export type SecureStore = {
  /** Null if there is no such entry, or if it cannot be read. */
  read(name: string): Promise<string | null>;
  /** Resolves to false if the device has not saved the text. */
  write(name: string, text: string): Promise<boolean>;
  remove(name: string): Promise<void>;
};

/** Encrypted storage for texts of any length. The device's own secure storage accepts only short ones. */
export type SealedStore = SecureStore & { names(): Promise<string[]> };
