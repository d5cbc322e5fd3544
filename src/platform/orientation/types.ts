export type Orientation = {
  /** Keeps the app upright, however the device is held. */
  lockPortrait(): Promise<void>;
};
