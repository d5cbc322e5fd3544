/** How far (ms) `now` may be behind the start of the pause. `useNow` updates only once a second. */
const tolerance = 2000;

/**
 * The rest (ms) of a pause. A pause that seems to begin later than now counts as over: the phone's clock was put back
 * during the pause, which would otherwise last for hours.
 */
export function pauseLeft(startedAt: number, pause: number, now: number): number {
  const left = startedAt + pause - now;
  return left > pause + tolerance ? 0 : Math.min(pause, Math.max(0, left));
}
