import { useLayoutEffect } from 'react';
import { StyleSheet, type ViewStyle } from 'react-native';
import { useReducedMotion } from '../animation';
import type { Rotation } from './types';

const turnMs = 1000;

/** Without `Animated`: in a browser React would render every frame of the turn, and the next screen would come late. */
export const { startTurning, useRotation }: Rotation = {
  startTurning() {},

  useRotation() {
    const isStill = useReducedMotion();
    // Each style has an animation of its own.
    useLayoutEffect(turnInStep, [isStill]);
    return isStill ? styles.pulsing : styles.turning;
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
    // `Animated.View` would take a single object for a nested style. A list reaches the browser unchanged.
    animationKeyframes: [keyframes],
    animationDuration: `${turnMs}ms`,
    animationTimingFunction: 'linear',
    animationIterationCount: 'infinite',
  }) as ViewStyle;

const styles = StyleSheet.create({
  // As CSS texts: within keyframes, React Native's lists of transforms have no effect.
  turning: endless({ '0%': { transform: 'rotate(0deg)' }, '100%': { transform: 'rotate(360deg)' } }),
  pulsing: endless({ '0%': { opacity: 1 }, '50%': { opacity: 0.4 }, '100%': { opacity: 1 } }),
});
