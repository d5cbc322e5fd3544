/*
 * Draws a hand that grips an upright phone, layered from back to front: palm, sleeve, phone, then
 * fingers and thumb. The tints colour the sleeve and the phone, while the hand takes its colours
 * from the chosen entry of `skins`.
 */
import { G, Path } from 'react-native-svg';
import { useTints } from './Canvas';
import { Phone } from './office';
import { skins } from './Person';
import { At } from './place';

function Sleeve() {
  const { primary300, primary400 } = useTints();
  return (
    <G>
      <Path d="M16 78h22l4 24H12z" fill={primary300} />
      <Path d="M17 78h20" stroke={primary400} strokeWidth={7} strokeLinecap="round" />
    </G>
  );
}

/** A hand that holds a phone, 52 wide and 100 high with its sleeve. */
export function HandWithPhone({ skin }: { skin: keyof typeof skins }) {
  const { face, shade } = skins[skin];
  // Later shapes cover earlier ones, so the finger strokes have to stay after the phone to wrap
  // around its left edge at x 10.
  return (
    <G strokeLinecap="round" fill="none">
      <Path
        d="M18 80c0-9-5-11-9-16-5-6-5-12-5-18V26a6 6 0 0 1 6-6h32c4 9 8 18 6 29-1 8-6 12-8 17-1.5 4-2 8-2 14z"
        fill={face}
      />
      <Path d="M20 62q9 5 17-1" stroke={shade} strokeWidth={2.5} />
      <Sleeve />
      <At x={10} y={0}>
        <Phone />
      </At>
      <Path d="M8 24h6.5M7.5 32h8.5M7.5 40h8.5M8 48h6" stroke={face} strokeWidth={7.4} />
      <Path d="M5 28h8M5 36h9M5 44h8" stroke={shade} strokeWidth={1.2} />
      <Path d="M43 54c2-8-1-14-5-21" stroke={face} strokeWidth={8.5} />
    </G>
  );
}
