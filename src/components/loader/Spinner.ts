import { startTurning } from 'kairu-app-components/shared';
import { Animated } from 'react-native';

/** The angle shared by all loaders, so that they turn in step. */
export const Spinner = new Animated.Value(0);

let turning = 0;

/**
 * Starts the shared rotation. Returns the function that a loader calls when it unmounts. The last one stops the
 * rotation, which would drain the battery.
 */
export function run() {
  turning += 1;
  startTurning(Spinner);
  return () => {
    turning -= 1;
    if (turning === 0) Spinner.stopAnimation();
  };
}
