/** In ms. */
const shortest = 2000;
/** In ms. */
const longest = 5 * 60 * 1000;

/** The pauses between the retries of one run. Each is longer than the one before. */
export function growingPause() {
  let time = shortest;
  let end = () => {};
  return {
    wait: () =>
      new Promise<void>((resolve) => {
        const timer = setTimeout(resolve, time);
        time = Math.min(time * 2, longest);
        end = () => {
          clearTimeout(timer);
          resolve();
        };
      }),
    /** Ends the current pause, so that the next retry starts at once. */
    end: () => end(),
  };
}
