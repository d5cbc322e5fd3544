// The splash screen and the tips of the guide wait on purpose, for one to four seconds. Without these waits, only the
// app's own work is left.
(() => {
  const { setTimeout } = window;
  window.setTimeout = (run, time = 0, ...rest) =>
    setTimeout(run, time >= 1000 && time <= 4000 ? 0 : time, ...rest);
})();
