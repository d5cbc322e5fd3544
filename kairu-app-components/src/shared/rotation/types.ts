import type { Animated, StyleProp, ViewStyle } from 'react-native';

/** Rotates a loading indicator: with an `Animated` angle on phones, and with a CSS animation in browsers. */
export type Rotation = {
  /** Starts an endless rotation from 0 degrees, with one turn per second. Restarts a rotation that is running. */
  startTurning(angle: Animated.Value): void;
  /**
   * Returns the style that rotates a view by an angle in degrees. If the system setting "reduce motion" is on, the view
   * pulses gently instead, because a loading indicator without any motion looks like an app that hangs.
   */
  useRotation(angle: Animated.Value): Animated.WithAnimatedValue<StyleProp<ViewStyle>>;
};
