export type Ringtone = {
  /** Rings and vibrates like an incoming call, until it is stopped, but not longer than such a call. */
  startRinging(): void;
  stopRinging(): void;
};
