import { watchReturns } from '@/platform/returns';

/** In ms. */
const shortest = 2000;
/** In ms. */
const longest = 5 * 60 * 1000;

/** The pauses between the retries of one run. Each is longer than the one before. `stop` has to be called at the end. */
export function growingPause() {
  let time = shortest;
  let endPause = () => {};

  /** Ends the current pause, so that the next retry starts at once. The pauses after it are short again. */
  function restart() {
    time = shortest;
    endPause();
  }

  return {
    wait: () =>
      new Promise<void>((resolve) => {
        const timer = setTimeout(resolve, time);
        time = Math.min(time * 2, longest);
        endPause = () => {
          clearTimeout(timer);
          resolve();
        };
      }),
    restart,
    // While a phone sleeps, its timers stand still. The network may also return during a retry that is about to fail.
    stop: watchReturns(restart),
  };
}
