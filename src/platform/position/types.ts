export type Coordinates = { latitude: number; longitude: number };

export type Position = {
  /** The position of the device, up to five minutes old. Null if it is refused or not found within two seconds. */
  readPosition(): Promise<Coordinates | null>;
};
