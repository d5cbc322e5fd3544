export type Ringtone = {
  /** Rings and vibrates like an incoming call, until it is stopped or until `longestRinging` has passed. */
  startRinging(): void;
  stopRinging(): void;
};
