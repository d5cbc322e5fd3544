/** Passwords and keys: a few short texts that nobody but the app can read. */
export type SecureStore = {
  /** Null when there is no such entry or it can't be read. */
  read(name: string): Promise<string | null>;
  /** False when the device did not keep it. */
  write(name: string, text: string): Promise<boolean>;
  remove(name: string): Promise<void>;
};

/** The same for texts of any length, which the device's own secure store does not take. */
export type SealedStore = SecureStore & { names(): Promise<string[]> };
