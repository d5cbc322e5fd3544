let taps = 0;
let readScreens = (): string[] => [];

/**
 * Wraps the handler of a control, so that `watchTaps` notices the tap. Also for what replaces a tap, such as typing or
 * the system's back button.
 */
export const counted =
  <Given extends unknown[]>(handler: (...given: Given) => void) =>
  (...given: Given) => {
    taps += 1;
    handler(...given);
  };

/**
 * Lets `watchTaps` notice a new screen. `read` returns the keys of the current route and of the stacks around it. The
 * app calls this when it starts, because the package imports only its own files.
 */
export function setScreens(read: () => string[]) {
  readScreens = read;
}

/**
 * Returns a function that says whether the patient has gone on since this call: they have tapped something, or see
 * another screen, for example after a swipe back or because of a call.
 */
export function watchTaps() {
  const tapsBefore = taps;
  let screen: string | undefined;
  // Read a moment later, because the watched tap itself may also change the screen.
  Promise.resolve().then(() => {
    screen = readScreens().at(-1);
  });
  return () => taps !== tapsBefore || (screen !== undefined && !readScreens().includes(screen));
}
