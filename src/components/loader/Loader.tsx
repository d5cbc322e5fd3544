import { useRotation } from 'kairu-app-components/shared';
import { useEffect } from 'react';
import { Animated, type StyleProp, type ViewStyle } from 'react-native';
import Svg, { Circle, Path } from 'react-native-svg';
import { useColors } from '@/core/theme';
import { run, Spinner } from './Spinner';

const sides = { sm: 24, md: 32, lg: 48 };

export type LoaderSize = keyof typeof sides;

type Props = {
  loading?: boolean;
  size?: LoaderSize;
  /** Uses the primary colour instead of white, for a light background. */
  outline?: boolean;
  style?: StyleProp<ViewStyle>;
};

export function Loader({ loading, ...rest }: Props) {
  return loading ? <TurningLoader {...rest} /> : null;
}

function TurningLoader({ size = 'sm', outline, style }: Omit<Props, 'loading'>) {
  const colors = useColors();
  const rotation = useRotation(Spinner);
  useEffect(run, []);

  const side = sides[size];
  const color = outline ? colors.primary[300] : colors.common.white;
  return (
    <Animated.View style={[{ width: side, height: side, alignSelf: 'center' }, style, rotation]}>
      <Svg width={side} height={side} viewBox="0 0 24 24" fill="none">
        <Circle cx={12} cy={12} r={9} stroke={color} strokeOpacity={0.25} strokeWidth={3} />
        <Path d="M12 3a9 9 0 0 1 9 9" stroke={color} strokeWidth={3} strokeLinecap="round" />
      </Svg>
    </Animated.View>
  );
}
