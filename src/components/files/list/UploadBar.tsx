import { useNativeDriver, useReducedMotion } from 'kairu-app-components/shared';
import { useEffect, useState } from 'react';
import { useTranslation } from 'react-i18next';
import { Animated, Easing, View } from 'react-native';
import { makeStyles } from '@/core/theme';

/** Shows that a file is being sent. The real progress is unknown, so the bar runs in a loop. */
export function UploadBar({ kilobytes }: { kilobytes?: number }) {
  const { t } = useTranslation();
  const styles = useStyles();
  const isMotionReduced = useReducedMotion();
  const [progress] = useState(() => new Animated.Value(0));
  useEffect(() => {
    if (isMotionReduced) return progress.setValue(0.5);
    // The loop returns to the value that it began with, so begin with an empty bar.
    progress.setValue(0);
    const run = Animated.loop(
      Animated.timing(progress, {
        toValue: 1,
        duration: fillMs(kilobytes),
        easing: Easing.linear,
        useNativeDriver,
        isInteraction: false,
      }),
    );
    run.start();
    return () => run.stop();
  }, [progress, isMotionReduced, kilobytes]);

  return (
    <View role="progressbar" aria-label={t('controls:busy')} style={styles.track}>
      <Animated.View style={[styles.bar, { transform: [{ scaleX: progress }] }]} />
    </View>
  );
}

/** The size (kB) of the largest file that the patient can send. Also used for files of unknown size. */
const largestSize = 7168;

/** How long (ms) the bar takes to fill once: 4 seconds for the smallest file, 31.5 for the largest. */
const fillMs = (kilobytes?: number) => 4000 + (27_500 * (kilobytes || largestSize)) / largestSize;

const useStyles = makeStyles((colors) => ({
  track: { height: 4, borderRadius: 2, overflow: 'hidden', backgroundColor: colors.neutral[100] },
  bar: { height: 4, transformOrigin: 'left', backgroundColor: colors.secondary[300] },
}));
