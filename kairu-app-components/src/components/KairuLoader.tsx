import { useEffect, useState } from 'react';
import { Animated, Easing, type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { Spinner } from '../drawings/Spinner';
import { startTurning, useGlide, useRotation } from '../shared';
import { texts } from '../texts';
import { usePalette } from '../tokens';
import { definedOnly } from './definedOnly';
import { KairuSvgImage } from './KairuSvgImage';
import { Text } from './Text';

const sides = { sm: 24, md: 36, lg: 48 };

export type LoaderSize = keyof typeof sides;

type Props = Pick<ViewStyle, 'alignSelf' | 'justifyContent' | 'alignContent' | 'alignItems'> & {
  /** Whether the spinner has its full size. Used only with `animateSize`. */
  loading?: boolean;
  size?: LoaderSize;
  color?: string;
  label?: string;
  /** Whether the spinner grows when loading starts and shrinks when it ends. */
  animateSize?: boolean;
  /** Duration (ms) of that animation. */
  animationDuration?: number;
  style?: StyleProp<ViewStyle>;
};

export function KairuLoader({
  loading = false,
  size = 'sm',
  color,
  label,
  animateSize = false,
  animationDuration = 300,
  alignSelf,
  justifyContent,
  alignContent,
  alignItems,
  style,
}: Props) {
  const { primary } = usePalette();
  const paint = color ?? primary[300];
  const side = sides[size] ?? sides.sm;
  // The delay keeps a very short wait from flashing a spinner.
  const growth = { from: 0, ms: animationDuration, delay: 200, easing: Easing.linear };
  const animatedSide = useGlide(loading || !animateSize ? side : 0, {
    ...(animateSize ? growth : { ms: 0 }),
    isLayout: true,
  });
  const square = { width: animatedSide, height: animatedSide };
  const turn = useTurn();
  const layout = definedOnly({ alignSelf, justifyContent, alignContent, alignItems });

  return (
    <Animated.View
      accessible
      role="progressbar"
      aria-label={label || texts.loading}
      style={[label !== undefined && styles.line, !label && animateSize && square]}
    >
      <View
        style={[
          !label && styles.filling,
          !(animateSize && !label) && { width: side, height: side },
          layout,
          style,
        ]}
      >
        <Animated.View style={square}>
          <Animated.View style={[styles.drawing, turn]}>
            <KairuSvgImage
              svg={<Spinner width="100%" height="100%" />}
              color={paint}
              containerStyle={styles.drawing}
            />
          </Animated.View>
        </Animated.View>
      </View>
      {label ? <LabelWithDots label={label} color={paint} /> : null}
    </Animated.View>
  );
}

function useTurn() {
  const [angle] = useState(() => new Animated.Value(0));
  useEffect(() => {
    startTurning(angle);
    return () => angle.stopAnimation();
  }, [angle]);
  return useRotation(angle);
}

function LabelWithDots({ label, color }: { label: string; color: string }) {
  const [dots, setDots] = useState('');
  useEffect(() => {
    const timer = setInterval(() => setDots((shown) => (shown.length < 3 ? `${shown}.` : '')), 333);
    return () => clearInterval(timer);
  }, []);
  return <Text typography="label" color={color} textStyles={styles.label} label={label + dots} />;
}

const styles = StyleSheet.create({
  line: { flexDirection: 'row', alignItems: 'center' },
  filling: { flexGrow: 1 },
  drawing: { width: '100%', height: '100%' },
  label: { marginLeft: 8 },
});
