import { useLayoutEffect } from 'react';
import { StyleSheet, type ViewStyle } from 'react-native';
import { useReducedMotion } from '../animation';
import type { Rotation } from './types';

const turnMs = 1000;

/**
 * Uses CSS instead of `Animated`. In a browser, `Animated` makes React render every frame of the rotation, which delays
 * the next screen.
 */
export const { startTurning, useRotation }: Rotation = {
  startTurning() {},

  useRotation() {
    const isMotionReduced = useReducedMotion();
    // A new style starts a new animation.
    useLayoutEffect(turnInStep, [isMotionReduced]);
    return isMotionReduced ? styles.pulsing : styles.turning;
  },
};

/** Gives all loaders on screen the same start time. */
function turnInStep() {
  for (const animation of document.getAnimations()) {
    const { duration, iterations } = animation.effect?.getTiming() ?? {};
    if (duration === turnMs && iterations === Number.POSITIVE_INFINITY) animation.startTime = 0;
  }
}

const endless = (keyframes: Record<string, object>) =>
  ({
    // In a list, because `Animated.View` would treat a single object as a nested style and change it.
    animationKeyframes: [keyframes],
    animationDuration: `${turnMs}ms`,
    animationTimingFunction: 'linear',
    animationIterationCount: 'infinite',
  }) as ViewStyle;

const styles = StyleSheet.create({
  // Keyframes need CSS texts. React Native's lists of transforms have no effect in them.
  turning: endless({ '0%': { transform: 'rotate(0deg)' }, '100%': { transform: 'rotate(360deg)' } }),
  pulsing: endless({ '0%': { opacity: 1 }, '50%': { opacity: 0.4 }, '100%': { opacity: 1 } }),
});
