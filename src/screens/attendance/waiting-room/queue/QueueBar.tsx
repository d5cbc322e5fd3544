import { useNativeDriver, useReducedMotion } from 'kairu-app-components/shared';
import { useEffect, useState } from 'react';
import { Animated, Easing, View } from 'react-native';
import { makeStyles } from '@/core/theme';

/** How long (ms) the bar takes to fill once. */
const fillMs = 5000;

/**
 * Fills again and again while the patient waits for a professional, to show that the queue is active. The bar is half
 * full if the phone reduces motion, and full if `isRunning` is false.
 */
export function QueueBar({ isRunning }: { isRunning: boolean }) {
  const styles = useStyles();
  const isMotionReduced = useReducedMotion();
  const [progress] = useState(() => new Animated.Value(0));

  useEffect(() => {
    if (!isRunning || isMotionReduced) return progress.setValue(isRunning ? 0.5 : 1);
    // The loop returns to the value that it began with, so begin with an empty bar.
    progress.setValue(0);
    const timing = { toValue: 1, duration: fillMs, easing: Easing.linear, useNativeDriver };
    const loop = Animated.loop(Animated.timing(progress, { ...timing, isInteraction: false }));
    loop.start();
    return () => loop.stop();
  }, [progress, isRunning, isMotionReduced]);

  return (
    <View aria-hidden style={styles.track}>
      <Animated.View style={[styles.fill, { transform: [{ scaleX: progress }] }]} />
    </View>
  );
}

const useStyles = makeStyles((colors) => ({
  track: { height: 5, borderRadius: 8, overflow: 'hidden', backgroundColor: colors.neutral[100] },
  fill: { flex: 1, borderRadius: 8, transformOrigin: 'left', backgroundColor: colors.primary[300] },
}));
