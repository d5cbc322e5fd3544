import type { Level } from './answers';

/** The level under a finger. `position` is measured from 16 to the left of the track. */
export function levelAt(position: number, trackWidth: number): Level {
  const part = position / trackWidth;
  if (part < 0.45) return 1;
  return part < 0.95 ? 2 : 3;
}
