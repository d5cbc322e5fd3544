/*
 * Draws a card, a ticket, a coin and a price tag from flat shapes in the current tints. The coin
 * and the price tag share the `dollar` path, which is drawn around 0, 0 instead of from a corner,
 * so each can move it to its own middle and scale it there. The `BankCard` here takes no props and
 * differs from the one in papers.tsx, so an import has to name the right file.
 */
import { Circle, G, Path, Rect } from 'react-native-svg';
import { useTints } from './Canvas';

// What a consultation is paid with.

const dollar = 'M7 -6.5C5 -9.5 -6.5 -10 -6.5 -4.5S7 -.5 7 4.5 -5 9.5 -7.5 6M0 -13v26';

/** 96 wide and 62 high. */
export function BankCard() {
  const { primary200, primary300, primary500, secondary300 } = useTints();
  // The stripe has square corners, but it starts at y 12, below the card's corner radius of 9, so
  // nothing sticks out at the sides.
  return (
    <G strokeLinecap="round">
      <Rect width={96} height={62} rx={9} fill={primary300} />
      <Path d="M0 12h96v12H0z" fill={primary500} />
      <Rect x={10} y={33} width={17} height={13} rx={3.5} fill={secondary300} />
      <Path d="M36 39.5h16M60 39.5h8" stroke="#fff" strokeWidth={5} />
      <Path d="M36 51h24" stroke={primary200} strokeWidth={4} />
    </G>
  );
}

/** 104 wide and 60 high. */
export function Ticket() {
  const { primary200, primary300, secondary300 } = useTints();
  // The notches in the short sides are arcs of radius 9 whose sweep flag is 0; with 1 they would
  // bulge outwards. The dashed line is 42 long and repeats every 1 + 9.4 = 10.4, which gives five
  // dots with round caps.
  return (
    <G strokeLinecap="round" fill="none">
      <Path
        d="M8 0h88a8 8 0 0 1 8 8v13a9 9 0 0 0 0 18v13a8 8 0 0 1-8 8H8a8 8 0 0 1-8-8V39a9 9 0 0 0 0-18V8a8 8 0 0 1 8-8z"
        fill={primary300}
      />
      <Path d="M70 9v42" stroke={primary200} strokeWidth={4} strokeDasharray="1 9.4" />
      <Path d="M27 43l18-26" stroke="#fff" strokeWidth={5.5} />
      <Circle cx={27} cy={21} r={5.5} stroke="#fff" strokeWidth={5} />
      <Circle cx={45} cy={39} r={5.5} stroke="#fff" strokeWidth={5} />
      <Path
        d="M87 36c-8-5-9-9-7.5-12 2-2.5 5.5-2 7.5 1 2-3 5.5-3.5 7.5-1 1.5 3 .5 7-7.5 12z"
        fill={secondary300}
      />
    </G>
  );
}

export function Coin() {
  const { primary200, primary300 } = useTints();
  // The scale applies to the stroke too, so the sign is about 24 high with lines about 4.1 wide.
  return (
    <G>
      <Circle cx={24} cy={24} r={21} fill="#fff" stroke={primary200} strokeWidth={6} />
      <G transform="translate(24 24) scale(0.92)">
        <Path d={dollar} stroke={primary300} strokeWidth={4.5} strokeLinecap="round" fill="none" />
      </G>
    </G>
  );
}

/** 80 by 80, on its string. */
export function PriceTag() {
  const { primary300, primary500, secondary300 } = useTints();
  // The white hole has to come after the string to cover its end at 17, 17. The string leaves the
  // tag on the left and reaches x -12, outside the stated size.
  return (
    <G fill="none" strokeLinecap="round">
      <Path
        d="M4 12a8 8 0 0 1 8-8h27a9 9 0 0 1 6.4 2.6l29 29a9 9 0 0 1 0 12.8L48.4 74.4a9 9 0 0 1-12.8 0l-29-29A9 9 0 0 1 4 39z"
        fill={primary300}
      />
      <Path d="M17 17C8 4-2 0-12 4" stroke={primary500} strokeWidth={3.5} />
      <Circle cx={18} cy={18} r={5.5} fill="#fff" />
      <G transform="translate(42 43) scale(1.4)">
        <Path d={dollar} stroke="#fff" strokeWidth={4.2} />
      </G>
      <Circle cx={18} cy={18} r={2} fill={secondary300} />
    </G>
  );
}
