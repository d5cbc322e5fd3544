import { usePresence, useWayIn } from 'kairu-app-components/shared';
import { useEffect } from 'react';
import { Animated, Keyboard, StyleSheet, useWindowDimensions } from 'react-native';
import { FullWindowOverlay } from 'react-native-screens';
import type { TopLayerProps } from './types';

const slideMs = 300;

/** iOS shows one modal at a time, so a modal would not appear above an open message. This window does. */
export function TopLayer({ isVisible, label, children }: TopLayerProps) {
  const { height } = useWindowDimensions();
  const isPresent = usePresence(isVisible, slideMs);
  const progress = useWayIn(isVisible, slideMs);
  const translateY = progress.interpolate({ inputRange: [0, 1], outputRange: [height, 0] });

  // The keyboard would cover the button that leads into the call.
  useEffect(() => {
    if (isVisible) Keyboard.dismiss();
  }, [isVisible]);

  if (!isPresent) return null;
  return (
    <FullWindowOverlay>
      <Animated.View
        accessibilityViewIsModal
        aria-label={label}
        style={[StyleSheet.absoluteFill, { transform: [{ translateY }] }]}
      >
        {children}
      </Animated.View>
    </FullWindowOverlay>
  );
}
