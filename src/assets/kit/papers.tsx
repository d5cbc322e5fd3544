/*
 * Draws paper objects, a pen and a payment card, each as shapes layered from back to front in
 * their own coordinates. The certificate reuses the `Paper` sheet and adds a seal to it. The card
 * is the one drawing with two variants, which share a base and swap the details on it.
 */
import { Circle, G, Path, Rect } from 'react-native-svg';
import { useTints } from './Canvas';
import { Paper } from './office';

/** 64 wide and 84 high. */
export function Clipboard() {
  const { primary200, primary300, primary500, secondary300 } = useTints();
  // The rows are 16 apart: ticks at the first two and an open circle at the third line up with the
  // lines of text at y 32, 48 and 64. A row that moves has to take its mark along.
  return (
    <G strokeLinecap="round" strokeLinejoin="round" fill="none">
      <Rect y={6} width={64} height={78} rx={8} fill={primary300} />
      <Rect x={6} y={14} width={52} height={64} rx={4} fill="#fff" />
      <Path d="M22 8h3a7 7 0 0 1 14 0h3a4 4 0 0 1 4 4v5H18v-5a4 4 0 0 1 4-4z" fill={primary500} />
      <Path d="M13 31l3.5 3.5 6-7M13 47l3.5 3.5 6-7" stroke={primary300} strokeWidth={3.5} />
      <Circle cx={17.5} cy={64} r={4} stroke={secondary300} strokeWidth={3} />
      <Path d="M31 32h18M31 48h18M31 64h12" stroke={primary200} strokeWidth={4} />
    </G>
  );
}

/** Leans to the right, 20 wide and 60 high. */
export function Pen() {
  const { primary300, primary500, secondary300 } = useTints();
  // The pen is drawn upright and then turned around 0, 0, its top left corner, not around its
  // middle. The tip at 6, 56 therefore lands at about -17, 54, so most of the pen lies left of the
  // origin and a caller has to leave room there.
  return (
    <G transform="rotate(24)">
      <Path d="M0 6a5 5 0 0 1 5-5h2a5 5 0 0 1 5 5v6H0z" fill={secondary300} />
      <Path d="M0 12h12v32H0z" fill={primary300} />
      <Path d="M0 44h12L6 56z" fill={primary500} />
    </G>
  );
}

/** A paper with a seal, 40 by 48. */
export function Certificate() {
  const { primary300, secondary300 } = useTints();
  // The ribbon starts at y 38, behind the seal that reaches down to 42.5, so the seal has to be
  // painted after it. The ribbon's ends reach y 50, a little below the sheet.
  return (
    <G strokeLinecap="round" strokeLinejoin="round" fill="none">
      <Paper />
      <Path d="M26 38l-2.5 12 6.5-3.5 6.5 3.5L34 38z" fill={primary300} />
      <Circle cx={30} cy={35} r={7.5} fill={secondary300} />
      <Path d="M27 35l2.2 2.2 4-4.4" stroke="#fff" strokeWidth={2} />
    </G>
  );
}

/** A printed photo, 52 by 44. */
export function Photo() {
  const { primary200, primary300, secondary300 } = useTints();
  // The hills end at x 47 and y 39, the right and bottom edges of the picture inside its white
  // margin of 5. They are not clipped, so they have to be redrawn if the picture changes size.
  return (
    <G>
      <Rect width={52} height={44} rx={6} fill="#fff" />
      <Rect x={5} y={5} width={42} height={34} rx={3} fill={primary200} opacity={0.5} />
      <Circle cx={35} cy={14} r={4.5} fill={secondary300} />
      <Path d="M5 36l12-14 10 11 6-6 14 11a2 2 0 0 1-2 1H8a3 3 0 0 1-3-3z" fill={primary300} />
    </G>
  );
}

export function PaperClip() {
  const { secondary300 } = useTints();
  // One unbroken line forms the clip: turns of radius 5, 8 and 11 take x from 16 to 6, then to 22,
  // then to 0. Half the stroke lies outside that, so the clip begins at x -1.8.
  return (
    <Path
      d="M16 12v20a5 5 0 0 1-10 0V10a8 8 0 0 1 16 0v23a11 11 0 0 1-22 0V14"
      stroke={secondary300}
      strokeWidth={3.6}
      strokeLinecap="round"
      fill="none"
    />
  );
}

/** A payment card, 84 by 54. Shows the back if `isTurned`. */
export function BankCard({ isTurned = false }: { isTurned?: boolean }) {
  const { primary200, primary300, primary500, secondary300 } = useTints();
  // On the back, the oval spans x 54 to 78 and y 23 to 40, so its middle is 66, 31.5, where the
  // second of the three dots sits. Move the oval and the dots together.
  return (
    <G strokeLinecap="round" fill="none">
      <Rect width={84} height={54} rx={7} fill={primary300} />
      {isTurned ? (
        <>
          <Rect y={8} width={84} height={11} fill={primary500} />
          <Rect x={8} y={26} width={44} height={11} rx={2} fill="#fff" />
          <Path d="M13 31.5h26" stroke={primary200} strokeWidth={2.5} />
          <Rect
            x={54}
            y={23}
            width={24}
            height={17}
            rx={8.5}
            stroke={secondary300}
            strokeWidth={2.5}
            fill="#fff"
          />
          <Path d="M61 31.5h.1M66 31.5h.1M71 31.5h.1" stroke={primary500} strokeWidth={3.5} />
        </>
      ) : (
        <>
          <Rect x={9} y={10} width={15} height={12} rx={3} fill={secondary300} />
          <Circle cx={66} cy={16} r={7} fill={primary200} />
          <Circle cx={72} cy={16} r={7} fill="#fff" opacity={0.6} />
          <Path d="M11 33h10M28 33h10M45 33h10M62 33h10" stroke="#fff" strokeWidth={3.5} />
          <Path d="M11 43h26" stroke={primary200} strokeWidth={3} />
        </>
      )}
    </G>
  );
}
