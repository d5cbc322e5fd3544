import Svg, { Circle, Path } from 'react-native-svg';
import type { DrawingProps } from './types';

export const Person = ({ width = 24, height = 24, fill, primary300 }: DrawingProps) => (
  <Svg width={width} height={height} viewBox="0 0 24 24" fill={fill ?? primary300}>
    <Circle cx={12} cy={7.5} r={4.5} />
    <Path d="M3 22c0-5 4-8 9-8s9 3 9 8z" />
  </Svg>
);
