import { Touchable } from 'kairu-app-components/shared';
import { useTranslation } from 'react-i18next';
import { Animated, StyleSheet, View } from 'react-native';
import { useColors } from '@/core/theme';

type Props = {
  /** The stage of the sheet as an animated value from 0 to 2. */
  animatedIndex: Animated.AnimatedInterpolation<number>;
  isExpanded: boolean;
  hasVideo: boolean;
  onPress: () => void;
};

/** The handle of the sheet. Its arrow shows in which direction the sheet will move. */
export function Handle({ animatedIndex, isExpanded, hasVideo, onPress }: Props) {
  const { t } = useTranslation();
  const colors = useColors();
  const shift = animatedIndex.interpolate({ inputRange: [0, 1, 2], outputRange: [-1, 0, 1] });
  // The arrow turns over without animation when the sheet reaches the top.
  const turn = (from: string, to: string) =>
    animatedIndex.interpolate({ inputRange: [0, 1.999, 2], outputRange: [from, from, to] });
  const bar = (rotate: Animated.AnimatedInterpolation<string>, translateX: number) => [
    styles.bar,
    { backgroundColor: hasVideo ? '#fff' : colors.neutral[300] },
    { transform: [{ translateX }, { translateY: shift }, { rotate }] },
  ];

  return (
    <Touchable
      aria-label={t('controls:callControls')}
      aria-expanded={isExpanded}
      onPress={onPress}
      reach={{ top: 6, left: 60, right: 60 }}
      style={styles.grip}
    >
      <View style={styles.arrow}>
        <Animated.View style={bar(turn('-30deg', '30deg'), 1)} />
        <Animated.View style={bar(turn('30deg', '-30deg'), -1)} />
      </View>
    </Touchable>
  );
}

const styles = StyleSheet.create({
  grip: { alignItems: 'center', paddingVertical: 14 },
  arrow: { flexDirection: 'row' },
  bar: { width: 10, height: 4, borderRadius: 2 },
});
