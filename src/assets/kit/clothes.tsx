/*
 * Draws garments and a stethoscope in the 160 by 170 units of Person, which paints them over the
 * neck and under the head. Person looks up the garment in `clothing` and, for a raised arm, the
 * tint in `sleeves` under the same name.
 */
import type { Tints } from 'kairu-app-components/theme';
import { Circle, G, Path } from 'react-native-svg';
import { useTints } from './Canvas';

/**
 * The outline of the shoulders down to the lower edge. The neckline goes from the left side of the neck to the right.
 */
const around = (neckline: string) => `M16 170c0-32 10-47 32-54l18-7${neckline}l18 7c22 7 32 22 32 54z`;

/**
 * A neckline has to end 28 to the right at the same height, because `around` starts it at 66, 109
 * and continues from 94, 109. This one sinks 8 units in the middle, half the 16 of its control
 * point.
 */
const roundNeck = 'q14 16 28 0';

function Coat() {
  // The coat is open, so it is drawn without `around`: first the garment beneath, then two white
  // halves that cover its edges, then the lapels.
  const { primary100, primary200, primary300, secondary300 } = useTints();
  return (
    <G>
      <Path d="M66 109q14 16 28 0l2 30-16 31-16-31z" fill={primary300} />
      <Path d="M66 109l-18 7c-22 7-32 22-32 54h64zM94 109l18 7c22 7 32 22 32 54H80z" fill="#fff" />
      <Path d="M66 109l-10 5-3 17 9 2-3 6 21 31zM94 109l10 5 3 17-9 2 3 6-21 31z" fill={primary100} />
      <Path d="M113 150h16" stroke={primary200} strokeWidth={2.5} strokeLinecap="round" />
      <Path d="M118 143v7" stroke={secondary300} strokeWidth={3} strokeLinecap="round" />
    </G>
  );
}

function Scrubs() {
  // The neckline is a V: 14 + 14 gives the 28 across, and 23 − 23 returns to the starting height.
  // The trim follows it and must change with it.
  const { primary300, primary400 } = useTints();
  return (
    <G>
      <Path d={around('l14 23 14-23')} fill={primary300} />
      <Path d="M64 110l16 26 16-26" stroke={primary400} strokeWidth={5} strokeLinejoin="round" fill="none" />
    </G>
  );
}

function Jumper() {
  // The collar is a separate stroke over the edge of the neckline.
  const { secondary300, secondary200 } = useTints();
  return (
    <G>
      <Path d={around(roundNeck)} fill={secondary300} />
      <Path d="M65 110q15 17 30 0" stroke={secondary200} strokeWidth={5} strokeLinecap="round" fill="none" />
    </G>
  );
}

function Shirt() {
  // The two collar flaps come last and cover the point of the neckline.
  const { primary200, primary100 } = useTints();
  return (
    <G>
      <Path d={around('l14 15 14-15')} fill={primary200} />
      <Path d="M65 106l15 18-10 12-11-24zM95 106l-15 18 10 12 11-24z" fill={primary100} />
    </G>
  );
}

export const clothing = { coat: Coat, scrubs: Scrubs, jumper: Jumper, shirt: Shirt };

/**
 * A new garment in `clothing` extends this type, and `satisfies` below then demands a sleeve tint
 * for it.
 */
export type Clothes = keyof typeof clothing;

/** The colour of the sleeves, for arms that are drawn separately. */
export const sleeves = {
  coat: 'primary100',
  scrubs: 'primary400',
  jumper: 'secondary300',
  shirt: 'primary200',
} as const satisfies Record<Clothes, keyof Tints>;

export function Stethoscope() {
  // The strokes inherit their colour from the group, and the disc adds its own fill.
  const { primary500, secondary300 } = useTints();
  return (
    <G fill="none" strokeLinecap="round" stroke={primary500}>
      <Path d="M61 108c-9 12-10 22-7 33M99 108c4 6 6 12 6 18" strokeWidth={3.2} />
      <Circle cx={55} cy={146} r={5.5} fill={secondary300} strokeWidth={2} />
      <Path d="M105 126c-6 4-7 10-5 16M105 126c6 4 7 10 5 16" strokeWidth={2.2} />
      <Path d="M100 142.5l.3 1M110 142.5l-.3 1" strokeWidth={5} />
    </G>
  );
}
