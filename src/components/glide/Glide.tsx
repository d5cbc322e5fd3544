import { useReducedMotion } from 'kairu-app-components/shared';
import { type ReactNode, useState } from 'react';
import { Animated, type LayoutChangeEvent, View } from 'react-native';

/** As high as what stands in it, and slowly so: what follows below glides into its new place. */
export function Glide({ children }: { children: ReactNode }) {
  const [height] = useState(() => new Animated.Value(0));
  const [isMeasured, setIsMeasured] = useState(false);
  const duration = useReducedMotion() ? 0 : 200;

  function follow({ nativeEvent }: LayoutChangeEvent) {
    const toValue = nativeEvent.layout.height;
    if (isMeasured) return Animated.timing(height, { toValue, duration, useNativeDriver: false }).start();
    height.setValue(toValue);
    setIsMeasured(true);
  }

  return (
    <Animated.View style={isMeasured && { height, overflow: 'hidden' }}>
      <View onLayout={follow}>{children}</View>
    </Animated.View>
  );
}
