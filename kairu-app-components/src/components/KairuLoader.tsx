import { useEffect, useState } from 'react';
import { Animated as Plain, type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import Animated, {
  Easing,
  useAnimatedStyle,
  useSharedValue,
  withDelay,
  withTiming,
} from 'react-native-reanimated';
import { Spinner } from '../drawings/Spinner';
import { startTurning, useRotation } from '../shared';
import { usePalette } from '../tokens';
import { definedOnly } from './definedOnly';
import { KairuSvgImage } from './KairuSvgImage';
import { Text } from './Text';
import { texts } from './texts';

const sides = { sm: 24, md: 36, lg: 48 };

export type LoaderSize = keyof typeof sides;

type Props = Pick<ViewStyle, 'alignSelf' | 'justifyContent' | 'alignContent' | 'alignItems'> & {
  /** Only matters with `animateSize`: without it a loader that is on screen turns. */
  loading?: boolean;
  size?: LoaderSize;
  color?: string;
  label?: string;
  /** Lets the spinner grow into view and shrink away. */
  animateSize?: boolean;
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
  const square = useSquare({ isShown: loading || !animateSize, side, animateSize, animationDuration });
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
          <Plain.View style={[styles.drawing, turn]}>
            <KairuSvgImage
              svg={<Spinner width="100%" height="100%" />}
              color={paint}
              containerStyle={styles.drawing}
            />
          </Plain.View>
        </Animated.View>
      </View>
      {label ? <CountingLabel label={label} color={paint} /> : null}
    </Animated.View>
  );
}

function useTurn() {
  const [angle] = useState(() => new Plain.Value(0));
  useEffect(() => {
    startTurning(angle);
    return () => angle.stopAnimation();
  }, [angle]);
  return useRotation(angle);
}

type Square = { isShown: boolean; side: number; animateSize: boolean; animationDuration: number };

/** A wait that is over within a blink should not flash a spinner, hence the delay. */
function useSquare({ isShown, side, animateSize, animationDuration }: Square) {
  const drawn = useSharedValue(animateSize ? 0 : side);
  useEffect(() => {
    const timing = { duration: animationDuration, easing: Easing.linear };
    drawn.value = animateSize ? withDelay(200, withTiming(isShown ? side : 0, timing)) : side;
  }, [drawn, isShown, side, animateSize, animationDuration]);
  return useAnimatedStyle(() => ({ width: drawn.value, height: drawn.value }));
}

function CountingLabel({ label, color }: { label: string; color: string }) {
  const [dots, setDots] = useState('');
  useEffect(() => {
    const counting = setInterval(() => setDots((shown) => (shown.length < 3 ? `${shown}.` : '')), 333);
    return () => clearInterval(counting);
  }, []);
  return <Text typography="label" color={color} textStyles={styles.label} label={label + dots} />;
}

const styles = StyleSheet.create({
  line: { flexDirection: 'row', alignItems: 'center' },
  filling: { flexGrow: 1 },
  drawing: { width: '100%', height: '100%' },
  label: { marginLeft: 8 },
});
