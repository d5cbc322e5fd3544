/*
 * Draws small signs as flat shapes in the current tints. A badge takes its symbol from `verdicts`,
 * whose keys are also the values its prop accepts, so a new entry there becomes a valid verdict at
 * once.
 */
import { Circle, G, Path } from 'react-native-svg';
import { useTints } from './Canvas';

// Signs for states and results, each about 48 by 48.

const verdicts = { yes: 'M14 25l7 7 14-15', no: 'M16 16l16 16M32 16L16 32', late: 'M24 13v12l8 5' };

/** A small round sign for the edge of a larger thing. */
export function Badge({ verdict }: { verdict: keyof typeof verdicts }) {
  const { primary300, secondary300 } = useTints();
  // Only `yes` gets the primary colour; `no` and `late` share the secondary one. The white disc
  // leaves a rim of 4.5 that sets the badge apart from what lies beneath.
  return (
    <G>
      <Circle cx={24} cy={24} r={24} fill="#fff" />
      <Circle cx={24} cy={24} r={19.5} fill={verdict === 'yes' ? primary300 : secondary300} />
      <Path
        d={verdicts[verdict]}
        stroke="#fff"
        strokeWidth={5}
        strokeLinecap="round"
        strokeLinejoin="round"
        fill="none"
      />
    </G>
  );
}

export function Star() {
  const { secondary300 } = useTints();
  // The stroke has the colour of the fill and serves to round the star's points.
  return (
    <Path
      d="M24 6l5.6 11.3 12.4 1.8-9 8.8 2.1 12.4L24 34.4l-11.1 5.9L15 27.9l-9-8.8 12.4-1.8z"
      fill={secondary300}
      stroke={secondary300}
      strokeWidth={4}
      strokeLinejoin="round"
    />
  );
}

export function Waves() {
  const { primary200, primary300, secondary300 } = useTints();
  return (
    <G strokeWidth={6} strokeLinecap="round" fill="none">
      <Path d="M4 14q20-17 40 0" stroke={primary200} />
      <Path d="M11.5 24q12.5-10.5 25 0" stroke={primary300} />
      <Circle cx={24} cy={35} r={5} fill={secondary300} />
    </G>
  );
}
