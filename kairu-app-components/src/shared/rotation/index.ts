import { Animated, Easing } from 'react-native';
import { useNativeDriver, useReducedMotion } from '../animation';
import type { Rotation } from './types';

export const { startTurning, useRotation }: Rotation = {
  startTurning(angle) {
    angle.stopAnimation();
    angle.setValue(0);
    const turn = {
      toValue: 360,
      duration: 1000,
      easing: Easing.linear,
      useNativeDriver,
      isInteraction: false,
    };
    Animated.loop(Animated.timing(angle, turn)).start();
  },

  useRotation(angle) {
    const isMotionReduced = useReducedMotion();
    return isMotionReduced
      ? { opacity: angle.interpolate({ inputRange: [0, 180, 360], outputRange: [1, 0.4, 1] }) }
      : {
          transform: [
            { rotate: angle.interpolate({ inputRange: [0, 360], outputRange: ['0deg', '360deg'] }) },
          ],
        };
  },
};
