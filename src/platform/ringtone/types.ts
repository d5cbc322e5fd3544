export type Ringtone = {
  /** Rings and vibrates like an incoming call, until it is stopped. */
  startRinging(): void;
  stopRinging(): void;
};
