import type { ReactNode } from 'react';
import { Keyboard, View } from 'react-native';

/**
 * Closes the keyboard on a tap beside the fields. Not a button, because a button would hide the fields from
 * screen readers.
 */
export const HideKeyboard = ({ children }: { children: ReactNode }) => (
  <View style={{ flex: 1 }} onStartShouldSetResponder={() => true} onResponderRelease={Keyboard.dismiss}>
    {children}
  </View>
);
