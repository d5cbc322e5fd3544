export type Coordinates = { latitude: number; longitude: number };

export type Position = {
  /** Where the device is; up to five minutes old. Null when that isn't known within ten seconds, or refused. */
  readPosition(): Promise<Coordinates | null>;
};
