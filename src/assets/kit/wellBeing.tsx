/*
 * Draws symbols and one seated figure from layered shapes, where the order of the shapes decides
 * what covers what. Most colours come from the tints, while the figure takes its skin from `skins`
 * and has fixed colours for hair and eyes.
 */
import { Circle, Ellipse, G, Path } from 'react-native-svg';
import { useTints } from './Canvas';
import { skins } from './Person';

// Symbols of a good life, each about 48 by 48.

export function Coins() {
  const { primary200, secondary200, secondary300 } = useTints();
  // The stack is painted from the bottom coin at y 40 up to the one at 24, so each coin covers the
  // back of the one below. Sorted the other way, the lower coins would hide the tops of the upper
  // ones.
  return (
    <G>
      {[40, 32, 24].map((y) => (
        <G key={y}>
          <Path d={`M4 ${y}v5c0 8 26 8 26 0v-5z`} fill={secondary300} />
          <Ellipse cx={17} cy={y} rx={13} ry={5.5} fill={secondary200} />
        </G>
      ))}
      <Circle cx={36} cy={15} r={12} fill="#fff" />
      <Path
        d="M40 11c-3-3-8-2-8 1 0 4 8 2 8 6 0 3-5 4-8 1M36 7v16"
        stroke={primary200}
        strokeWidth={2.8}
        strokeLinecap="round"
        fill="none"
      />
    </G>
  );
}

export function Moon() {
  const { primary200, primary300, secondary300 } = useTints();
  // The outer arc of radius 22 takes the long way round, and an arc of radius 19 returns to the
  // start, which leaves a crescent.
  return (
    <G strokeLinecap="round">
      <Path d="M31 3a22 22 0 1 0 14 31A19 19 0 0 1 31 3z" fill={primary300} />
      <Path d="M14 24a12 12 0 0 0 5 9" stroke={primary200} strokeWidth={3} fill="none" />
      <Path d="M40 14v.1M47 22v.1M34 22v.1" stroke={secondary300} strokeWidth={4.5} />
    </G>
  );
}

export function Scales() {
  const { primary300, primary500, secondary300 } = useTints();
  // The beam drops 3 from right to left, so the left strings and pan also sit 3 lower, at y 29
  // against 26. A change of the tilt has to reach all three paths.
  return (
    <G strokeLinecap="round" strokeLinejoin="round" fill="none">
      <Path d="M24 5v38M13 45h22M7 12l34-3" stroke={primary500} strokeWidth={4} />
      <Path d="M8 13L1 29h14zM40 10l-7 16h14z" stroke={primary300} strokeWidth={2.2} />
      <Path d="M0 29h16a8 8 0 0 1-16 0zM32 26h16a8 8 0 0 1-16 0z" fill={primary300} />
      <Circle cx={24} cy={6} r={4} fill={secondary300} />
    </G>
  );
}

/** A person who meditates on a mat, 120 wide and 104 high. */
export function Meditating() {
  const { primary200, primary300, primary400, secondary300, secondary200 } = useTints();
  const { face, shade, blush } = skins.tan;
  // The body is painted after the arms and legs to hide where they start, and the face after the
  // neck and hair. The bun's top is at 5 - 6.5 = -1.5, slightly above the drawing's origin.
  return (
    <G strokeLinecap="round" strokeLinejoin="round" fill="none">
      <Ellipse cx={60} cy={96} rx={58} ry={7} fill={primary200} />
      <Path d="M44 52L25 80M76 52l19 28" stroke={face} strokeWidth={8} />
      <Path d="M60 78L24 90M60 78l36 12" stroke={primary400} strokeWidth={17} />
      <Path d="M34 91h52" stroke={primary300} strokeWidth={14} />
      <Path d="M53 38h14v10H53z" fill={shade} />
      <Path d="M40 52q2-7 12-8 8 6 16 0 10 1 12 8l-6 32H46z" fill={secondary300} />
      <Path d="M52 45q8 7 16 0" stroke={secondary200} strokeWidth={2.5} />
      <Circle cx={60} cy={5} r={6.5} fill="#2A2230" />
      <Path d="M45 25c-2-22 32-22 30 0z" fill="#2A2230" />
      <Path d="M47 23q9-1 13-7 4 6 13 7c0 14-6 20-13 20s-13-6-13-20z" fill={face} />
      <Path d="M52 28q2.5 2 5 0M63 28q2.5 2 5 0" stroke="#2A1D24" strokeWidth={1.5} />
      <Path d="M57 36q3 2.4 6 0" stroke={blush} strokeWidth={1.8} />
    </G>
  );
}
