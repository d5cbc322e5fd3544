import { useEffect, useState } from 'react';
import { Keyboard, Platform } from 'react-native';

/**
 * How much of the screen the keyboard covers. In a modal, nothing makes room for it by itself. `inset` is what the
 * system covers at the lower edge anyway.
 */
export function useKeyboardHeight(inset = 0): number {
  const [height, setHeight] = useState(0);
  useEffect(() => {
    // Android tells it only once the keyboard is there.
    const [shows, hides] =
      Platform.OS === 'ios'
        ? (['keyboardWillShow', 'keyboardWillHide'] as const)
        : (['keyboardDidShow', 'keyboardDidHide'] as const);
    const subscriptions = [
      Keyboard.addListener(shows, ({ endCoordinates }) => setHeight(endCoordinates.height)),
      Keyboard.addListener(hides, () => setHeight(0)),
    ];
    return () => subscriptions.forEach((subscription) => void subscription.remove());
  }, []);
  // Android counts from the upper edge of its own bar.
  return height && Platform.OS === 'android' ? height + inset : height;
}
