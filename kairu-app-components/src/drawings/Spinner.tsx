import Svg, { Circle, Path } from 'react-native-svg';
import type { DrawingProps } from './types';

export const Spinner = ({ width = 24, height = 24, fill }: DrawingProps) => (
  <Svg width={width} height={height} viewBox="0 0 24 24" fill="none">
    <Circle cx={12} cy={12} r={9} stroke={fill} strokeOpacity={0.25} strokeWidth={3} />
    <Path d="M12 3a9 9 0 0 1 9 9" stroke={fill} strokeWidth={3} strokeLinecap="round" />
  </Svg>
);
