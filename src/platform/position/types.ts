export type Coordinates = { latitude: number; longitude: number };

export type Position = {
  /** The position of the device, up to five minutes old. Null if it is refused or not found within ten seconds. */
  readPosition(): Promise<Coordinates | null>;
};
