import { type ReactNode, use } from 'react';
import { KeyboardAvoidingView, Platform, type StyleProp, type ViewStyle } from 'react-native';
import { SafeAreaInsetsContext } from 'react-native-safe-area-context';

/** A whole screen that ends where the keyboard begins. Browsers see to that by themselves. */
export function AboveKeyboard({ style, children }: { style: StyleProp<ViewStyle>; children: ReactNode }) {
  // The keyboard's place is told from the edge of the phone, the screen's own from below the clock.
  const above = use(SafeAreaInsetsContext)?.top;
  return (
    <KeyboardAvoidingView
      behavior="padding"
      enabled={Platform.OS !== 'web'}
      keyboardVerticalOffset={above}
      style={style}
    >
      {children}
    </KeyboardAvoidingView>
  );
}
