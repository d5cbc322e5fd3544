import { type ReactNode, useEffect, useState } from 'react';
import {
  type LayoutChangeEvent,
  type PressableProps,
  type StyleProp,
  StyleSheet,
  type ViewStyle,
} from 'react-native';
import Animated, { Easing, useAnimatedStyle, useSharedValue, withTiming } from 'react-native-reanimated';
import { Touchable } from '../shared';
import { unseen } from '../shared/unseen';

type Props = {
  ShownComponent: ReactNode;
  HiddenComponent: ReactNode;
  isExpanded?: boolean;
  /** A press anywhere on the box; the owner answers it by changing `isExpanded`. */
  onPress?: () => void;
  /** Gap between the two parts. */
  distance?: number;
  containerStyle?: StyleProp<ViewStyle>;
  containerProps?: Omit<PressableProps, 'style' | 'children'>;
};

export function ExpansiveBox({
  ShownComponent,
  HiddenComponent,
  isExpanded = false,
  onPress,
  distance = 16,
  containerStyle,
  containerProps: { hitSlop, ...containerProps } = {},
}: Props) {
  const { hasSettled, shownHeight, hiddenHeight, measureShown, measureHidden } = useHeights();
  const openness = useSharedValue(isExpanded ? 1 : 0);

  useEffect(() => {
    openness.value = withTiming(isExpanded ? 1 : 0, { duration: 300, easing: Easing.linear });
  }, [openness, isExpanded]);

  const body = useAnimatedStyle(() =>
    shownHeight.value === 0
      ? {}
      : { height: shownHeight.value + openness.value * (distance + hiddenHeight.value) },
  );
  const hidden = useAnimatedStyle(() => ({ opacity: openness.value, ...unseen(openness.value === 0) }));

  return (
    <Touchable
      role="none"
      accessible={false}
      tabIndex={-1}
      pressedStyle={null}
      reach={hitSlop ?? undefined}
      onPress={onPress}
      {...containerProps}
      style={containerStyle}
    >
      <Animated.View style={[styles.body, body]}>
        <Touchable
          aria-expanded={isExpanded}
          android_ripple={containerProps.android_ripple}
          onPress={onPress}
          onLayout={measureShown}
        >
          {ShownComponent}
        </Touchable>
        {(hasSettled || isExpanded) && (
          <Animated.View
            aria-hidden={!isExpanded}
            onLayout={measureHidden}
            style={[{ marginTop: distance }, hidden]}
          >
            {HiddenComponent}
          </Animated.View>
        )}
      </Animated.View>
    </Touchable>
  );
}

/**
 * Both parts' heights. The hidden part joins a moment after the shown one has been measured, so that a
 * screen full of closed boxes opens without paying for what they hide.
 */
function useHeights() {
  const [isMeasured, setMeasured] = useState(false);
  const [hasSettled, setSettled] = useState(false);
  const shownHeight = useSharedValue(0);
  const hiddenHeight = useSharedValue(0);

  useEffect(() => {
    if (!isMeasured) return;
    const settling = setTimeout(() => setSettled(true), 100);
    return () => clearTimeout(settling);
  }, [isMeasured]);

  return {
    hasSettled,
    shownHeight,
    hiddenHeight,
    measureShown: (event: LayoutChangeEvent) => {
      shownHeight.value = event.nativeEvent.layout.height;
      setMeasured(true);
    },
    measureHidden: (event: LayoutChangeEvent) => {
      hiddenHeight.value = event.nativeEvent.layout.height;
    },
  };
}

const styles = StyleSheet.create({
  body: { overflow: 'hidden' },
});
