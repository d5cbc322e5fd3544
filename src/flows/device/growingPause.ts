const shortest = 2000;
const longest = 5 * 60 * 1000;

/** The pauses between the attempts of one run, each longer than the last. */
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
    /** Ends the present pause: there is news. */
    end: () => end(),
  };
}
