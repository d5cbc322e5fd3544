import type { ReactNode } from 'react';
import { G } from 'react-native-svg';

type AtProps = { x: number; y: number; size?: number; turn?: number; children: ReactNode };

/** Puts shapes where they belong in a drawing; each shape itself begins at 0, 0. */
export const At = ({ x, y, size = 1, turn = 0, children }: AtProps) => (
  <G transform={`translate(${x} ${y}) scale(${size}) rotate(${turn})`}>{children}</G>
);
