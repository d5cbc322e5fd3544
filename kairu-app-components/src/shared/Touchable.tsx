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

const isBrowser = Platform.OS === 'web';

// Browsers would wait 50 ms before they show a press, and take a held button for a text to be selected.
const immediate = isBrowser ? { delayPressIn: 0, delayLongPress: 500 } : undefined;
const unselectable = isBrowser ? ({ userSelect: 'none' } as ViewStyle) : undefined;

const dimmed: ViewStyle = { opacity: 0.7 };

/** The base of every control: without a system sound, dimmed while pressed, and `reach` widens a small target. */
export function Touchable({ children, style, pressedStyle = dimmed, reach, ...rest }: TouchableProps) {
  return (
    <Pressable
      role="button"
      android_disableSound
      {...immediate}
      {...rest}
      hitSlop={reach}
      style={({ pressed }) => [unselectable, style, pressed && pressedStyle]}
    >
      {isBrowser && reach ? <BrowserReach reach={reach} /> : null}
      {children}
    </Pressable>
  );
}

/** Browsers ignore `hitSlop`. A child that sticks out widens the target there. */
function BrowserReach({ reach }: { reach: number | Insets }) {
  const {
    top = 0,
    right = 0,
    bottom = 0,
    left = 0,
  } = typeof reach === 'number' ? { top: reach, right: reach, bottom: reach, left: reach } : reach;
  return <View style={{ position: 'absolute', top: -top, right: -right, bottom: -bottom, left: -left }} />;
}
