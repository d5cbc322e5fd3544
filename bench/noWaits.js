// The splash and the tips of the guide wait on purpose. Without these waits, only work is left.
(() => {
  const wait = window.setTimeout;
  window.setTimeout = (run, time = 0, ...rest) => wait(run, time >= 1000 && time <= 4000 ? 0 : time, ...rest);
})();
