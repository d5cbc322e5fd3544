import { Animated, Easing } from 'react-native';
import { useNativeDriver, useReducedMotion } from './animation';

/** Starts an endless turn, one a second, from 0 degrees; a turn that is under way starts over. */
export function startTurning(angle: Animated.Value) {
  angle.stopAnimation();
  angle.setValue(0);
  const turn = { toValue: 360, duration: 1000, easing: Easing.linear, useNativeDriver, isInteraction: false };
  Animated.loop(Animated.timing(angle, turn)).start();
}

/**
 * Turns a view by an angle in degrees. For people who asked for less motion it pulses gently instead: a busy
 * sign that stands still looks like an app that hangs.
 */
export function useRotation(angle: Animated.Value) {
  const isStill = useReducedMotion();
  return isStill
    ? { opacity: angle.interpolate({ inputRange: [0, 180, 360], outputRange: [1, 0.4, 1] }) }
    : {
        transform: [{ rotate: angle.interpolate({ inputRange: [0, 360], outputRange: ['0deg', '360deg'] }) }],
      };
}
