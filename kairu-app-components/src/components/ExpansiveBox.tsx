import { type ReactNode, useEffect, useState } from 'react';
import {
  Animated,
  Easing,
  type LayoutChangeEvent,
  type PressableProps,
  type StyleProp,
  StyleSheet,
  type ViewStyle,
} from 'react-native';
import { Touchable, useGlide, usePresence } from '../shared';
import { unseen } from '../shared/unseen';

type Props = {
  ShownComponent: ReactNode;
  HiddenComponent: ReactNode;
  isExpanded?: boolean;
  /** Called when any part of the box is pressed. The parent then changes `isExpanded`. */
  onPress?: () => void;
  /** Gap between the two parts. */
  distance?: number;
  containerStyle?: StyleProp<ViewStyle>;
  containerProps?: Omit<PressableProps, 'style' | 'children'>;
};

const OPENING_MS = 300;

export function ExpansiveBox({
  ShownComponent,
  HiddenComponent,
  isExpanded = false,
  onPress,
  distance = 16,
  containerStyle,
  containerProps: { hitSlop, ...containerProps } = {},
}: Props) {
  const [shownHeight, measureShown] = useHeight();
  const [hiddenHeight, measureHidden] = useHeight();
  const canRenderHidden = useCanRenderHidden(shownHeight > 0);
  const isPresent = usePresence(isExpanded, OPENING_MS);

  const target = isExpanded ? 1 : 0;
  const opacity = useGlide(target, { ms: OPENING_MS });
  const heightProgress = useGlide(target, { ms: OPENING_MS, easing: Easing.linear, isLayout: true });
  const isMeasured = shownHeight > 0 && (hiddenHeight > 0 || !isExpanded);
  const height = heightProgress.interpolate({
    inputRange: [0, 1],
    outputRange: [shownHeight, shownHeight + distance + hiddenHeight],
  });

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
      <Animated.View style={[styles.body, isMeasured && { height }]}>
        <Touchable
          aria-expanded={isExpanded}
          android_ripple={containerProps.android_ripple}
          onPress={onPress}
          onLayout={measureShown}
        >
          {ShownComponent}
        </Touchable>
        {(canRenderHidden || isExpanded) && (
          <Animated.View
            aria-hidden={!isExpanded}
            onLayout={measureHidden}
            style={[{ marginTop: distance, opacity }, unseen(!isPresent)]}
          >
            {HiddenComponent}
          </Animated.View>
        )}
      </Animated.View>
    </Touchable>
  );
}

function useHeight() {
  const [height, setHeight] = useState(0);
  const measure = (event: LayoutChangeEvent) => setHeight(event.nativeEvent.layout.height);
  return [height, measure] as const;
}

/** Renders the hidden part 100 ms after the visible one, so that a screen full of closed boxes opens faster. */
function useCanRenderHidden(isMeasured: boolean) {
  const [canRenderHidden, setCanRenderHidden] = useState(false);
  useEffect(() => {
    if (!isMeasured) return;
    const timer = setTimeout(() => setCanRenderHidden(true), 100);
    return () => clearTimeout(timer);
  }, [isMeasured]);
  return canRenderHidden;
}

const styles = StyleSheet.create({
  body: { overflow: 'hidden' },
});
