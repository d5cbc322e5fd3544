export type Orientation = {
  /** Keeps the app upright, however the device is held. */
  lockPortrait(): Promise<void>;
  /** For a video that fills the screen. Call `lockPortrait` after it. */
  lockLandscape(): Promise<void>;
  /** The same, but the app turns with the device. */
  followDevice(): Promise<void>;
};
