import { useState } from 'react';
import { StyleSheet, type ViewStyle } from 'react-native';
import { useReducedMotion } from '../animation';
import type { Rotation } from './types';

const turnMs = 1000;

/** Without `Animated`: in a browser React would render every frame of the turn, and the next screen would come late. */
export const { startTurning, useRotation }: Rotation = {
  startTurning() {},

  useRotation() {
    const isStill = useReducedMotion();
    // All loaders on screen turn in step, as if they had started at the same moment.
    const [animationDelay] = useState(() => `-${Math.round(performance.now() % turnMs)}ms`);
    return [isStill ? styles.pulsing : styles.turning, { animationDelay } as ViewStyle];
  },
};

const endless = (keyframes: Record<string, ViewStyle>) =>
  ({
    // `Animated.View` would take a single object for a nested style. A list reaches the browser unchanged.
    animationKeyframes: [keyframes],
    animationDuration: `${turnMs}ms`,
    animationTimingFunction: 'linear',
    animationIterationCount: 'infinite',
  }) as ViewStyle;

const styles = StyleSheet.create({
  turning: endless({
    '0%': { transform: [{ rotate: '0deg' }] },
    '100%': { transform: [{ rotate: '360deg' }] },
  }),
  pulsing: endless({ '0%': { opacity: 1 }, '50%': { opacity: 0.4 }, '100%': { opacity: 1 } }),
});
