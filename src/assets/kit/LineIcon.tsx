import type { ColorValue } from 'react-native';
import Svg, { Path } from 'react-native-svg';

type Props = {
  /** The path, in a field of 24 by 24. */
  d: string;
  color?: ColorValue;
  size?: number;
  strokeWidth?: number;
};

/** A small sign that is drawn in lines. */
export const LineIcon = ({ d, color, size = 24, strokeWidth = 2 }: Props) => (
  <Svg width={size} height={size} viewBox="0 0 24 24" fill="none">
    <Path d={d} stroke={color} strokeWidth={strokeWidth} strokeLinecap="round" strokeLinejoin="round" />
  </Svg>
);
