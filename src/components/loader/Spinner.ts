import { startTurning } from 'kairu-app-components/shared';
import { Animated } from 'react-native';

/** The angle that all loaders share, so that those on screen turn in step. */
export const Spinner = new Animated.Value(0);

let turning = 0;

/** Starts the shared turn over. The last loader to leave stops it: an unseen turn would drain the battery. */
export function run() {
  turning += 1;
  startTurning(Spinner);
  return () => {
    turning -= 1;
    if (turning === 0) Spinner.stopAnimation();
  };
}
