/*
 * Draws one of four line icons, 24 by 24, in the colour that the caller passes.
 */
import type { ColorValue } from 'react-native';
import Svg, { Path } from 'react-native-svg';

/**
 * The paths are stroked and not filled, so open lines are fine. Their coordinates must stay within
 * the view box of 24 by 24.
 */
const shapes = {
  start: 'M3.5 11.5L12 4l8.5 7.5M6 9.5V20h4.5v-5.5h3V20H18V9.5',
  appointments:
    'M5 5.5h14a1.5 1.5 0 0 1 1.5 1.5v12a1.5 1.5 0 0 1-1.5 1.5H5A1.5 1.5 0 0 1 3.5 19V7A1.5 1.5 0 0 1 5 5.5zM3.5 10.5h17M8 3.5v4M16 3.5v4M9 15.5l2.2 2.2 4-4',
  plus: 'M12 20C5 15.8 2.8 12.3 3.2 9 3.7 5 8.9 3.5 12 7.7 15.1 3.5 20.3 5 20.8 9c.4 3.3-1.8 6.8-8.8 11zM12 10.5v5M9.5 13h5',
  support:
    'M4.5 15.5v-3a7.5 7.5 0 0 1 15 0v3M4.5 13.5H7v5H6a1.5 1.5 0 0 1-1.5-1.5zM19.5 13.5H17v5h1a1.5 1.5 0 0 0 1.5-1.5zM19.5 17c0 2.5-2.5 3.5-6 3.5',
};

/**
 * The names are taken from the table, so a new entry is accepted as `shape` without a change here.
 */
type Props = { shape: keyof typeof shapes; color: ColorValue };

export const TabIcon = ({ shape, color }: Props) => (
  <Svg width={24} height={24} viewBox="0 0 24 24" fill="none">
    <Path d={shapes[shape]} stroke={color} strokeWidth={1.8} strokeLinecap="round" strokeLinejoin="round" />
  </Svg>
);
