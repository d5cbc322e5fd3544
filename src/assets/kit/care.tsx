/*
 * Draws small symbols as bare shapes without an Svg of their own, so they have to stand inside a
 * Canvas, where At gives them place and size. Each reads its tints from the context, so colours
 * passed to the drawing reach it without props. White parts stay white whatever the tints are.
 * Within a symbol, later elements cover earlier ones.
 */
import { Circle, G, Path, Rect } from 'react-native-svg';
import { useTints } from './Canvas';

// Symbols of care and health, each about 48 by 48.

export function Heart() {
  // The heart is a single path in one tint, so it stays readable when small: at 0.42 in a speech
  // bubble, 48 units shrink to about 20.
  const { secondary300 } = useTints();
  return (
    <Path d="M24 43C5 32-1 21 3 12c4-10 17-10 21 0 4-10 17-10 21 0 4 9-2 20-21 31z" fill={secondary300} />
  );
}

export function Shield() {
  // The second path repeats the right half of the outline and tints it at 30 per cent. If the
  // outline changes, both paths must change.
  const { primary200, primary300 } = useTints();
  return (
    <G>
      <Path d="M24 1c7 5 13 6 19 6 2 18-4 33-19 40C9 40 3 25 5 7c6 0 12-1 19-6z" fill={primary300} />
      <Path d="M24 1c7 5 13 6 19 6 2 18-4 33-19 40z" fill={primary200} opacity={0.3} />
      <Path
        d="M15 24l7 7 12-13"
        stroke="#fff"
        strokeWidth={5}
        strokeLinecap="round"
        strokeLinejoin="round"
        fill="none"
      />
    </G>
  );
}

export function Tooth() {
  // The body is white and has no outline, so it needs a coloured ground to be seen.
  const { primary200 } = useTints();
  return (
    <G>
      <Path
        d="M24 7c6-5 20-5 20 9 0 9-5 13-6 21-1 6-2 10-5 10-5 0-3-15-9-15s-4 15-9 15c-3 0-4-4-5-10C9 29 4 25 4 16 4 2 18 2 24 7z"
        fill="#fff"
      />
      <Path d="M12 12c-2 2-3 5-2 8" stroke={primary200} strokeWidth={3.5} strokeLinecap="round" fill="none" />
    </G>
  );
}

export function Apple() {
  // Stem and body both start at 24, 14, the dip at the top of the apple. The light stroke has to
  // follow the body, which would otherwise hide it.
  const { primary300, primary500, secondary200, secondary300 } = useTints();
  return (
    <G>
      <Path
        d="M24 14c6-5 20-4 20 11 0 12-8 22-14 22-3 0-4-1-6-1s-3 1-6 1C12 47 4 37 4 25 4 10 18 9 24 14z"
        fill={secondary300}
      />
      <Path
        d="M11 22c-1 4 0 7 2 10"
        stroke={secondary200}
        strokeWidth={3.5}
        strokeLinecap="round"
        fill="none"
      />
      <Path d="M24 14c0-4 0-7-2-10" stroke={primary500} strokeWidth={3} strokeLinecap="round" fill="none" />
      <Path d="M26 9C28 3 33 1 39 2c-1 6-6 9-13 7z" fill={primary300} />
    </G>
  );
}

export function Plaster() {
  // The two loops pair 20 and 28 into four dots around the centre 24, 24 of the pad. `flatMap`
  // puts them in one list, so each key needs both coordinates: x alone would occur twice.
  const { primary200, primary300 } = useTints();
  return (
    <G>
      <Rect y={15} width={48} height={18} rx={9} fill="#fff" />
      <Rect x={15} y={15} width={18} height={18} fill={primary200} />
      {[20, 28].flatMap((x) =>
        [20, 28].map((y) => <Circle key={`${x} ${y}`} cx={x} cy={y} r={1.7} fill={primary300} />),
      )}
    </G>
  );
}

export function Thermometer() {
  // The white tube and bulb come first, and the narrower column lies on top. The tube is 13 wide
  // and the column 4.5, which leaves 4.25 of white on each side.
  const { primary200, secondary300 } = useTints();
  return (
    <G strokeLinecap="round">
      <Path d="M24 7v28" stroke="#fff" strokeWidth={13} />
      <Circle cx={24} cy={38} r={10} fill="#fff" />
      <Path d="M24 18v18" stroke={secondary300} strokeWidth={4.5} />
      <Circle cx={24} cy={38} r={6} fill={secondary300} />
      <Path d="M34 10h5M34 17h5M34 24h5" stroke={primary200} strokeWidth={2.5} />
    </G>
  );
}

export function Dumbbell() {
  // The bar is drawn first, so that the weights cover its ends. With their width of 6, the outer
  // weights reach from x = 1 to 47.
  const { primary300, primary500, secondary300 } = useTints();
  return (
    <G strokeLinecap="round">
      <Path d="M8 24h32" stroke={primary500} strokeWidth={5} />
      <Path d="M12 13v22M36 13v22" stroke={primary300} strokeWidth={8} />
      <Path d="M4 18v12M44 18v12" stroke={secondary300} strokeWidth={6} />
    </G>
  );
}

export function Bottle() {
  // The water repeats the sides and lower corners of the bottle from y = 26 down, so the two paths
  // must change together. In its upper edge, `t` mirrors the first curve, which makes a wave that
  // rises and then dips.
  const { primary200, primary300, secondary300 } = useTints();
  return (
    <G>
      <Rect x={18} width={12} height={9} rx={3} fill={secondary300} />
      <Path d="M16 8h16c0 5 4 6 4 12v22a6 6 0 0 1-6 6H18a6 6 0 0 1-6-6V20c0-6 4-7 4-12z" fill="#fff" />
      <Path d="M12 26q6-4 12 0t12 0v16a6 6 0 0 1-6 6H18a6 6 0 0 1-6-6z" fill={primary200} />
      <Path d="M18 33v6" stroke={primary300} strokeWidth={3} strokeLinecap="round" />
    </G>
  );
}

/** The symbol of mental health. */
export function SunAndCloud() {
  // The cloud comes after the sun and hides its lower part. The rays are very short lines, so
  // their round ends make them look almost like dots.
  const { primary200, secondary300 } = useTints();
  return (
    <G>
      <Circle cx={31} cy={17} r={11} fill={secondary300} />
      <Path d="M31 0v1M48 17h-1M43 5l-1 1" stroke={secondary300} strokeWidth={4} strokeLinecap="round" />
      <Path d="M12 44a11 11 0 0 1-1-22c2-9 17-11 21-1 9-1 13 6 12 12s-6 11-12 11z" fill="#fff" />
      <Path d="M12 37h14" stroke={primary200} strokeWidth={3} strokeLinecap="round" />
    </G>
  );
}

export function SoundWave() {
  // The bars share the middle y = 17, for example 14 + 6 / 2 and 6 + 22 / 2. A bar with a new
  // length needs a new start to stay centred.
  const { primary300, secondary300 } = useTints();
  return (
    <G strokeWidth={4} strokeLinecap="round">
      <Path d="M8 14v6M16 10v14M32 10v14M40 14v6" stroke={primary300} />
      <Path d="M24 6v22" stroke={secondary300} />
    </G>
  );
}
