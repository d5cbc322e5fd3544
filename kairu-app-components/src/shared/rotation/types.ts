import type { Animated, StyleProp, ViewStyle } from 'react-native';

/** How a busy sign turns. On phones an `Animated` angle drives it, in the browser a CSS animation. */
export type Rotation = {
  /** Starts an endless turn, one a second, from 0 degrees. A turn that is under way starts over. */
  startTurning(angle: Animated.Value): void;
  /**
   * The style that turns a view by an angle in degrees. For people who asked for less motion it pulses gently instead:
   * a busy sign that stands still looks like an app that hangs.
   */
  useRotation(angle: Animated.Value): Animated.WithAnimatedValue<StyleProp<ViewStyle>>;
};
