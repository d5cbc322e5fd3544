export type Orientation = {
  /** Keeps the app upright, however the device is held. */
  lockPortrait(): Promise<void>;
  /** Turns the app sideways, for a video that fills the screen. Call `lockPortrait` after it. */
  lockLandscape(): Promise<void>;
  /** Turns the app with the device. Call `lockPortrait` after it. */
  followDevice(): Promise<void>;
};
