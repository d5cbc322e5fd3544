import {
  cancelAnimation,
  Easing,
  ReduceMotion,
  type SharedValue,
  useAnimatedStyle,
  useReducedMotion,
  withRepeat,
  withTiming,
} from 'react-native-reanimated';

/** Starts an endless turn, one a second, from 0 degrees; a turn that is under way starts over. */
export function startTurning(angle: SharedValue<number>) {
  cancelAnimation(angle);
  angle.value = 0;
  // Runs with reduced motion too: a busy sign that stands still looks like an app that hangs.
  const turn = withTiming(360, { duration: 1000, easing: Easing.linear, reduceMotion: ReduceMotion.Never });
  angle.value = withRepeat(turn, -1, false, undefined, ReduceMotion.Never);
}

/** Turns a view by an angle in degrees. For people who asked for less motion it pulses gently instead. */
export function useRotation(angle: SharedValue<number>) {
  const isStill = useReducedMotion();
  return useAnimatedStyle(() =>
    isStill
      ? { opacity: 0.7 + 0.3 * Math.cos((angle.value * Math.PI) / 180) }
      : { transform: [{ rotate: `${angle.value}deg` }] },
  );
}
