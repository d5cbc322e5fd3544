import { Circle, G, Path, Rect } from 'react-native-svg';
import { useTints } from './Canvas';
import { Heart } from './care';
import { At } from './place';

// Things that make a place a home.

export function Mug() {
  const { primary200, secondary300 } = useTints();
  return (
    <G strokeLinecap="round" fill="none">
      <Path d="M14 10q-3.5-4.5 0-9M25 10q-3.5-4.5 0-9" stroke={primary200} strokeWidth={3.5} />
      <Path d="M34 23h4a6 6 0 0 1 0 13h-5" stroke="#fff" strokeWidth={5} />
      <Path d="M4 17h31v20a9 9 0 0 1-9 9H13a9 9 0 0 1-9-9z" fill="#fff" />
      <Path d="M4 25h31v6H4z" fill={secondary300} />
    </G>
  );
}

/** 100 wide and 88 high. */
export function Armchair() {
  const { primary200, primary300, primary400, primary500 } = useTints();
  return (
    <G>
      <Path d="M22 80v6M78 80v6" stroke={primary500} strokeWidth={6} strokeLinecap="round" />
      <Path d="M18 60V24C18 8 28 0 50 0s32 8 32 24v36z" fill={primary300} />
      <Rect x={18} y={50} width={64} height={22} rx={8} fill={primary200} />
      <Path
        d="M12 30a12 12 0 0 1 12 12v20h52V42a12 12 0 1 1 18 10v22a8 8 0 0 1-8 8H14a8 8 0 0 1-8-8V52a12 12 0 0 1 6-22z"
        fill={primary400}
      />
      <At x={36} y={22} size={0.58}>
        <Heart />
      </At>
    </G>
  );
}

/** 40 wide and 104 high. */
export function Lamp() {
  const { primary500, secondary200, secondary300 } = useTints();
  return (
    <G>
      <Path d="M20 30v70M10 101h20" stroke={primary500} strokeWidth={4} strokeLinecap="round" />
      <Path d="M11 4h18l9 28H2z" fill={secondary200} />
      <Path d="M4.5 24h31l2.5 8H2z" fill={secondary300} />
    </G>
  );
}

/** 76 wide and 48 high, with its aerials. */
export function Router() {
  const { primary200, primary300, primary500, secondary300 } = useTints();
  return (
    <G>
      <Path d="M14 26V6M62 26V6" stroke={primary500} strokeWidth={5} strokeLinecap="round" />
      <Rect y={22} width={76} height={25} rx={9} fill={primary300} />
      <Circle cx={16} cy={34.5} r={3.5} fill={secondary300} />
      <Path d="M28 34.5h.1M39 34.5h.1" stroke={primary200} strokeWidth={6} strokeLinecap="round" />
    </G>
  );
}
