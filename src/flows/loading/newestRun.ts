/** "The newest run wins": each begins with `begin`, and the function that this returns tells whether it still counts. */
export function newestRun() {
  let newest = 0;
  return function begin() {
    newest += 1;
    const run = newest;
    return () => run === newest;
  };
}
