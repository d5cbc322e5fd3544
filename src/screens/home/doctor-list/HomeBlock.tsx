import { useGlide, useIsLate, usePresence } from 'kairu-app-components/shared';
import { type ReactNode, useState } from 'react';
import { Animated, StyleSheet, View } from 'react-native';

type Props = { isShown: boolean; children: ReactNode };

const glideMs = 300;
/** How long (ms) a new block ignores taps. The patient may have aimed at the content that was there before. */
const ignoreTapsMs = 500;

/** The distance between two blocks of the home screen. */
export const gap = 24;

/**
 * A block of the home screen that can appear or disappear while the patient looks at it. A block that is known when
 * the home screen opens is shown at once. A later one slides in between the others, and ignores taps at first.
 */
export function HomeBlock({ isShown, children }: Props) {
  const progress = useGlide(isShown ? 1 : 0, { ms: glideMs, isLayout: true });
  const isPresent = usePresence(isShown, glideMs);
  const hasArrived = useIsLate(isShown, ignoreTapsMs);
  // A block that was visible from the start needs no animation.
  const [wasHidden, setWasHidden] = useState(!isShown);
  if (!isShown && !wasHidden) setWasHidden(true);
  const [height, setHeight] = useState(0);
  if (!isPresent) return null;

  const isMoving = wasHidden && !hasArrived;
  return (
    <Animated.View
      pointerEvents={isMoving ? 'none' : 'auto'}
      style={[
        styles.block,
        isMoving && {
          overflow: 'hidden',
          height: Animated.multiply(progress, height),
          marginTop: progress.interpolate({ inputRange: [0, 1], outputRange: [-gap, 0] }),
        },
      ]}
    >
      {isShown && (
        <View onLayout={({ nativeEvent }) => setHeight(nativeEvent.layout.height)}>{children}</View>
      )}
    </Animated.View>
  );
}

// Lets strips of cards reach to the edges of the screen.
const styles = StyleSheet.create({ block: { marginHorizontal: -16, paddingHorizontal: 16 } });
