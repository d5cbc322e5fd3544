import type { Level } from './answers';

/** The level under a finger. `position` is measured from 16 to the left of the track. */
export function levelAt(position: number, trackWidth: number): Level {
  const fraction = position / trackWidth;
  if (fraction < 0.45) return 1;
  return fraction < 0.95 ? 2 : 3;
}
