import type { Level } from './answers';

/**
 * The level under a finger. `position` is measured from 16 px to the left of the track. On a phone, that is about 5 %
 * of the track, so the levels change at about 40 % and 90 % of the track.
 */
export function levelAt(position: number, trackWidth: number): Level {
  const fraction = position / trackWidth;
  if (fraction < 0.45) return 1;
  return fraction < 0.95 ? 2 : 3;
}
