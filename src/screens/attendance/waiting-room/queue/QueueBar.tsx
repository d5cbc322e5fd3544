import { useNativeDriver, useReducedMotion } from 'kairu-app-components/shared';
import { useEffect, useState } from 'react';
import { Animated, Easing, View } from 'react-native';
import { makeStyles } from '@/core/theme';

const runMs = 5000;

/** Moves while the patient waits for a professional, to show that the queue is active. */
export function QueueBar({ isRunning }: { isRunning: boolean }) {
  const styles = useStyles();
  const isStill = useReducedMotion();
  const [way] = useState(() => new Animated.Value(0));

  useEffect(() => {
    if (!isRunning || isStill) return way.setValue(isRunning ? 0.5 : 1);
    // The loop restarts each run from the value that it found at first, which has to be 0.
    way.setValue(0);
    const timing = { toValue: 1, duration: runMs, easing: Easing.linear, useNativeDriver };
    const runs = Animated.loop(Animated.timing(way, { ...timing, isInteraction: false }));
    runs.start();
    return () => runs.stop();
  }, [way, isRunning, isStill]);

  return (
    <View aria-hidden style={styles.track}>
      <Animated.View style={[styles.fill, { transform: [{ scaleX: way }] }]} />
    </View>
  );
}

const useStyles = makeStyles((colors) => ({
  track: { height: 5, borderRadius: 8, overflow: 'hidden', backgroundColor: colors.neutral[100] },
  fill: { flex: 1, borderRadius: 8, transformOrigin: 'left', backgroundColor: colors.primary[300] },
}));
