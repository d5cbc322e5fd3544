import { useNativeDriver, useReducedMotion } from 'kairu-app-components/shared';
import { useEffect, useState } from 'react';
import { Animated, Easing, Image, StyleSheet, useWindowDimensions, View } from 'react-native';
import type { Drawing } from '@/assets/kit/Canvas';
import { makeStyles, ThemedSvgImage } from '@/core/theme';

const maxSide = 200;

export type PortraitProps = {
  photo?: string;
  /** Shown if there is no photo or it fails to load. */
  drawing: Drawing;
};

/** The professional's picture. */
export function Portrait({ photo, drawing: Drawing }: PortraitProps) {
  const styles = useStyles();
  const wave = useWave();
  const { height, fontScale } = useWindowDimensions();
  // Smaller on small phones and with a large system font, so that the name and the button stay visible.
  const side = Math.min(maxSide, (height * 0.3) / fontScale);
  const size = { width: side, height: side };
  const [failed, setFailed] = useState<string>();

  return (
    <View>
      <Animated.View style={[styles.wave, wave]} />
      <View style={styles.ring}>
        <View style={[styles.picture, size]}>
          {photo && failed !== photo ? (
            <Image source={{ uri: photo }} onError={() => setFailed(photo)} style={size} />
          ) : (
            <ThemedSvgImage svg={<Drawing width={side} height={side} />} />
          )}
        </View>
      </View>
    </View>
  );
}

/** A ring that keeps spreading from the picture while the call waits. */
function useWave() {
  const isMotionReduced = useReducedMotion();
  const [progress] = useState(() => new Animated.Value(0));
  useEffect(() => {
    if (isMotionReduced) return;
    const timing = { toValue: 1, duration: 2400, easing: Easing.out(Easing.quad), useNativeDriver };
    const waves = Animated.loop(Animated.timing(progress, { ...timing, isInteraction: false }));
    waves.start();
    return () => {
      waves.stop();
      progress.setValue(0);
    };
  }, [progress, isMotionReduced]);
  return {
    opacity: progress.interpolate({ inputRange: [0, 1], outputRange: [0.6, 0] }),
    transform: [{ scale: progress.interpolate({ inputRange: [0, 1], outputRange: [1, 1.2] }) }],
  };
}

const useStyles = makeStyles((colors) => ({
  wave: { ...StyleSheet.absoluteFill, borderRadius: maxSide, backgroundColor: colors.primary[200] },
  ring: {
    padding: 8,
    borderWidth: 4,
    borderRadius: maxSide,
    borderColor: colors.primary[300],
    backgroundColor: colors.common.white,
  },
  picture: { borderRadius: maxSide, overflow: 'hidden' },
}));
