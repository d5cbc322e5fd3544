import type { ReactNode } from 'react';
import { G, Path } from 'react-native-svg';
import { useTints } from './Canvas';

type AtProps = { x: number; y: number; size?: number; turn?: number; children: ReactNode };

/** Places shapes in a drawing. Each shape itself starts at 0, 0. */
export const At = ({ x, y, size = 1, turn = 0, children }: AtProps) => (
  <G transform={`translate(${x} ${y}) scale(${size}) rotate(${turn})`}>{children}</G>
);

/**
 * The light hill in the background of a drawing that is 140 high. It ends at both sides of the drawing, so it looks
 * complete in a wider card.
 */
export function Hill({ width = 220 }: { width?: number }) {
  const { primary100 } = useTints();
  const middle = width / 2;
  return <Path d={`M0 140v-24C0 58 30 38 ${middle} 38s${middle} 20 ${middle} 78v24z`} fill={primary100} />;
}
