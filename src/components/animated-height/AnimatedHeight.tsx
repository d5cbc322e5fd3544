import { useReducedMotion } from 'kairu-app-components/shared';
import { type ReactNode, useState } from 'react';
import { Animated, type LayoutChangeEvent, View } from 'react-native';

/** Animates its height when its content changes, so that the content below moves smoothly. */
export function AnimatedHeight({ children }: { children: ReactNode }) {
  const [height] = useState(() => new Animated.Value(0));
  const [isMeasured, setIsMeasured] = useState(false);
  const duration = useReducedMotion() ? 0 : 200;

  function updateHeight({ nativeEvent }: LayoutChangeEvent) {
    const toValue = nativeEvent.layout.height;
    if (isMeasured) return Animated.timing(height, { toValue, duration, useNativeDriver: false }).start();
    height.setValue(toValue);
    setIsMeasured(true);
  }

  return (
    <Animated.View style={isMeasured && { height, overflow: 'hidden' }}>
      <View onLayout={updateHeight}>{children}</View>
    </Animated.View>
  );
}
