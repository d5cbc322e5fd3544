import Svg, { Circle, Path } from 'react-native-svg';
import { useColors } from '@/core/theme';

/** Shown instead of the photo of a patient who has none. */
export function Silhouette({ side }: { side: number }) {
  const colors = useColors();
  return (
    <Svg width={side} height={side} viewBox="0 0 32 32" fill={colors.primary[300]}>
      <Circle cx={16} cy={12.5} r={5} />
      <Path d="M5 29c0-7 5-10 11-10s11 3 11 10v3H5z" />
    </Svg>
  );
}
