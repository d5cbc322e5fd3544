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
  style?: StyleProp<ViewStyle>;
  /** Laid over `style` while a finger is on it. */
  pressedStyle?: StyleProp<ViewStyle>;
  /** How far the touch area goes beyond the edges, in points. */
  reach?: number | Insets;
  ref?: Ref<View>;
};

// Browsers wait 50 ms before they show a press unless told otherwise.
const immediate = Platform.OS === 'web' ? { delayPressIn: 0 } : undefined;

const dimmed: ViewStyle = { opacity: 0.7 };

/** What every control is pressed through: one look while pressed, one way to widen a small target. */
export function Touchable({ children, style, pressedStyle = dimmed, reach, ...rest }: TouchableProps) {
  return (
    <Pressable
      role="button"
      {...immediate}
      {...rest}
      hitSlop={reach}
      style={({ pressed }) => [style, pressed && pressedStyle]}
    >
      {Platform.OS === 'web' && reach ? <BrowserReach reach={reach} /> : null}
      {children}
    </Pressable>
  );
}

/** The browser knows no hit slop; a child that sticks out does the same. */
function BrowserReach({ reach }: { reach: number | Insets }) {
  const {
    top = 0,
    right = 0,
    bottom = 0,
    left = 0,
  } = typeof reach === 'number' ? { top: reach, right: reach, bottom: reach, left: reach } : reach;
  return <View style={{ position: 'absolute', top: -top, right: -right, bottom: -bottom, left: -left }} />;
}
