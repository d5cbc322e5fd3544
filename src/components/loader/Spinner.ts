import { startTurning } from 'kairu-app-components/shared';
import { Animated } from 'react-native';

/** The angle shared by all loaders, so that they turn in step. */
export const Spinner = new Animated.Value(0);

let runningLoaders = 0;

/**
 * Restarts the shared rotation. Returns the function that a loader calls when it unmounts. The last one stops the
 * rotation, which would drain the battery.
 */
export function run() {
  runningLoaders += 1;
  startTurning(Spinner);
  return () => {
    runningLoaders -= 1;
    if (runningLoaders === 0) Spinner.stopAnimation();
  };
}
