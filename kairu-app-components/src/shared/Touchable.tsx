import type { ReactNode, Ref } from 'react';
import {
  type Insets,
  Platform,
  Pressable,
  type PressableProps,
  type StyleProp,
  View,
  type ViewStyle,
} from 'react-native';

export type TouchableProps = Omit<PressableProps, 'children' | 'hitSlop' | 'style'> & {
  children?: ReactNode;
  /** How far the touch area reaches beyond the drawn one. */
  hitSlop?: Insets;
  style?: StyleProp<ViewStyle>;
  ref?: Ref<View>;
};

// Browsers wait 50 ms otherwise, and the finger would be gone before the answer to it is drawn.
const answerAtOnce = { delayPressIn: 0, unstable_pressDelay: 0 };

/** Whatever can be pressed: it answers to the finger at once, and its touch area can outgrow its drawing. */
export function Touchable({ children, hitSlop, style, ...rest }: TouchableProps) {
  return (
    <Pressable
      role="button"
      delayLongPress={500}
      {...answerAtOnce}
      hitSlop={hitSlop}
      {...rest}
      style={({ pressed }) => [style, pressed && { opacity: 0.7 }]}
    >
      {Platform.OS === 'web' && hitSlop && <BrowserSlop {...hitSlop} />}
      {children}
    </Pressable>
  );
}

/** Browsers know no `hitSlop`, but a press on a child counts, also where the child sticks out. */
function BrowserSlop({ top = 0, right = 0, bottom = 0, left = 0 }: Insets) {
  return <View style={{ position: 'absolute', top: -top, right: -right, bottom: -bottom, left: -left }} />;
}

/** The same touch reach on every side. */
export const reach = (distance: number): Insets => ({
  top: distance,
  right: distance,
  bottom: distance,
  left: distance,
});
