import Svg, { Path } from 'react-native-svg';
import type { DrawingProps } from './types';

export const Star = ({ width, height = 24, fill }: DrawingProps) => (
  <Svg width={width ?? height} height={height} viewBox="0 0 24 24" fill={fill}>
    <Path d="M12 2.5l2.9 6 6.6.9-4.8 4.6 1.2 6.5-5.9-3.2-5.9 3.2 1.2-6.5-4.8-4.6 6.6-.9z" />
  </Svg>
);
