/*
 * Draws a steaming mug and a router as groups of flat shapes in their own coordinates, coloured by
 * the tints and white.
 */
import { Circle, G, Path, Rect } from 'react-native-svg';
import { useTints } from './Canvas';

// Things in a home.

export function Mug() {
  const { primary200, secondary300 } = useTints();
  // The handle's open ends lie at x 34 and 33, inside the body that reaches x 35, so no gap shows
  // where they join.
  return (
    <G strokeLinecap="round" fill="none">
      <Path d="M14 10q-3.5-4.5 0-9M25 10q-3.5-4.5 0-9" stroke={primary200} strokeWidth={3.5} />
      <Path d="M34 23h4a6 6 0 0 1 0 13h-5" stroke="#fff" strokeWidth={5} />
      <Path d="M4 17h31v20a9 9 0 0 1-9 9H13a9 9 0 0 1-9-9z" fill="#fff" />
      <Path d="M4 25h31v6H4z" fill={secondary300} />
    </G>
  );
}

/** 76 wide and 48 high, with its antennas. */
export function Router() {
  const { primary200, primary300, primary500, secondary300 } = useTints();
  // The antennas run down to y 26, and the case is painted over their feet from y 22.
  return (
    <G>
      <Path d="M14 26V6M62 26V6" stroke={primary500} strokeWidth={5} strokeLinecap="round" />
      <Rect y={22} width={76} height={25} rx={9} fill={primary300} />
      <Circle cx={16} cy={34.5} r={3.5} fill={secondary300} />
      <Path d="M28 34.5h.1M39 34.5h.1" stroke={primary200} strokeWidth={6} strokeLinecap="round" />
    </G>
  );
}
