export type Orientation = {
  /** Keeps the app upright, however the device is held. */
  lockPortrait(): Promise<void>;
  /** For as long as a video fills the screen: what comes after it calls `lockPortrait`. */
  lockLandscape(): Promise<void>;
  /** The same, but the app turns as the device does. */
  followDevice(): Promise<void>;
};
