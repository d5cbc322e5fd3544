import { useEffect, useState } from 'react';
import { Keyboard, Platform } from 'react-native';

// Android sends only the second event of each pair. iPhones send both, and a component that mounts between the two
// events receives only the second.
const showEvents = ['keyboardWillShow', 'keyboardDidShow'] as const;
const hideEvents = ['keyboardWillHide', 'keyboardDidHide'] as const;

/**
 * Height of the keyboard on the screen, for modals, which do not move above the keyboard automatically. `inset` is
 * the height that the system covers at the bottom anyway.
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
  // Android measures from the top of its navigation bar.
  return height && Platform.OS === 'android' ? height + inset : height;
}

/** The height of a keyboard that is already open. Browsers have no `metrics`. */
const heightNow = () => (Keyboard.isVisible() ? (Keyboard.metrics()?.height ?? 0) : 0);
