import { useEffect, useState } from 'react';
import { Keyboard, Platform } from 'react-native';

// Android only sends the later event of each pair. An iPhone sends both, and a component that mounts between the two
// needs the later one.
const showEvents = ['keyboardWillShow', 'keyboardDidShow'] as const;
const hideEvents = ['keyboardWillHide', 'keyboardDidHide'] as const;

/**
 * How much of the screen the keyboard covers. In a modal, nothing makes room for it by itself. `inset` is what the
 * system covers at the lower edge anyway.
 */
export function useKeyboardHeight(inset = 0): number {
  const [height, setHeight] = useState(heightNow);
  useEffect(() => {
    const subscriptions = [
      ...showEvents.map((name) =>
        Keyboard.addListener(name, ({ endCoordinates }) => setHeight(endCoordinates.height)),
      ),
      ...hideEvents.map((name) => Keyboard.addListener(name, () => setHeight(0))),
    ];
    return () => subscriptions.forEach((subscription) => void subscription.remove());
  }, []);
  // Android counts from the upper edge of its own bar.
  return height && Platform.OS === 'android' ? height + inset : height;
}

/** The height of a keyboard that is already open. Browsers have no `metrics`. */
const heightNow = () => (Keyboard.isVisible() ? (Keyboard.metrics()?.height ?? 0) : 0);
