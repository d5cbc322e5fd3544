/*
 * Draws small objects as SVG groups in their own coordinates, which start around 0, 0, so a caller
 * places and scales them with a transform around them. Colours other than white come from
 * `useTints`. The phone and the speech bubble paint their `children` last, over their own shapes
 * and in the same coordinates, so content such as the dots can sit inside a bubble without an
 * offset.
 */
import type { ReactNode } from 'react';
import { Circle, G, Path, Rect } from 'react-native-svg';
import { useTints } from './Canvas';

// Things around a consultation, each about 48 by 48.

export function Phone({ children }: { children?: ReactNode }) {
  const { primary100, primary500 } = useTints();
  // The screen spans x 3 to 29 and y 3 to 55. Children are not clipped to it, so they have to keep
  // within that area themselves.
  return (
    <G>
      <Rect width={32} height={58} rx={6} fill={primary500} />
      <Rect x={3} y={3} width={26} height={52} rx={3.5} fill={primary100} />
      <Path d="M13 6.5h6" stroke={primary500} strokeWidth={2} strokeLinecap="round" />
      {children}
    </G>
  );
}

export function Calendar({ isEmpty }: { isEmpty?: boolean }) {
  const { primary200, primary300, primary500, secondary300 } = useTints();
  // Four columns times two rows give eight [x, y] pairs: 10 yields [10, 24] and [10, 33], then 19
  // follows. `as const` keeps each pair a tuple of two instead of an array of any length.
  const days = isEmpty ? [] : [10, 19, 28, 37].flatMap((x) => [24, 33].map((y) => [x, y] as const));
  // The accent colour goes to the day at x 28 and y 33, so both numbers have to stay in the lists
  // above or no day stands out. An empty calendar shows two eyes and a smile in place of the days.
  return (
    <G>
      <Rect y={4} width={48} height={44} rx={7} fill="#fff" />
      <Path d="M0 17v-6a7 7 0 0 1 7-7h34a7 7 0 0 1 7 7v6z" fill={primary300} />
      <Path d="M13 0v8M35 0v8" stroke={primary500} strokeWidth={4} strokeLinecap="round" />
      {isEmpty && (
        <Path
          d="M17 27v1M31 27v1M18 35q6 5 12 0"
          stroke={primary300}
          strokeWidth={3}
          strokeLinecap="round"
          fill="none"
        />
      )}
      {days.map(([x, y]) => (
        <Circle
          key={`${x} ${y}`}
          cx={x}
          cy={y + 1}
          r={2.6}
          fill={x === 28 && y === 33 ? secondary300 : primary200}
        />
      ))}
    </G>
  );
}

export function Paper() {
  const { primary200, primary300 } = useTints();
  // The cut corner runs from 27, 0 to 40, 13, and the flap fills the same diagonal, so both paths
  // have to change together.
  return (
    <G>
      <Path d="M6 0h21l13 13v29a6 6 0 0 1-6 6H6a6 6 0 0 1-6-6V6a6 6 0 0 1 6-6z" fill="#fff" />
      <Path d="M27 0l13 13H30a3 3 0 0 1-3-3z" fill={primary200} />
      <Path d="M8 14h10" stroke={primary300} strokeWidth={3.5} strokeLinecap="round" />
      <Path d="M8 23h24M8 31h24M8 39h14" stroke={primary200} strokeWidth={3} strokeLinecap="round" />
    </G>
  );
}

/** Its children have a space of 48 by 34. */
export function SpeechBubble({ children }: { children?: ReactNode }) {
  // The tail reaches below that space, to y 44.
  return (
    <G>
      <Path
        d="M10 0h28a10 10 0 0 1 10 10v14a10 10 0 0 1-10 10H22L12 44V34h-2A10 10 0 0 1 0 24V10A10 10 0 0 1 10 0z"
        fill="#fff"
      />
      {children}
    </G>
  );
}

/** The text in a speech bubble, drawn as three dots. */
export function Dots() {
  const { primary300 } = useTints();
  // Each h.1 is almost a point, which the round caps turn into a dot 6.5 across. The dots lie
  // evenly around 24, 17, the middle of the bubble's space.
  return <Path d="M13 17h.1M24 17h.1M35 17h.1" stroke={primary300} strokeWidth={6.5} strokeLinecap="round" />;
}

export function QuestionMark() {
  const { secondary300 } = useTints();
  return (
    <Path
      d="M18 12c0-7.5 12-7.5 12 0 0 4.5-6 4.5-6 9M24 27.5v.1"
      stroke={secondary300}
      strokeWidth={4.6}
      strokeLinecap="round"
      fill="none"
    />
  );
}

export function Clock() {
  const { primary200, primary300, secondary300 } = useTints();
  // The radius of 21 plus half the stroke of 6 makes 24, so the ring exactly fills 48 by 48.
  return (
    <G strokeLinecap="round" fill="none">
      <Circle cx={24} cy={24} r={21} fill="#fff" stroke={primary200} strokeWidth={6} />
      <Path d="M24 12v12" stroke={primary300} strokeWidth={4} />
      <Path d="M24 24l8 5" stroke={secondary300} strokeWidth={4} />
    </G>
  );
}

export function Plant() {
  const { primary200, primary300, primary400 } = useTints();
  // The leaves end at y 34 and the pot starts at 32, so it has to come last to hide their tips.
  // Its foot is at 32 + 19 + 4 = 55, which makes the plant taller than 48.
  return (
    <G>
      <Path d="M23 34C22 20 12 12 2 12c0 13 8 21 21 22z" fill={primary200} />
      <Path d="M25 34C25 18 34 8 46 7c1 15-6 25-21 27z" fill={primary300} />
      <Path d="M24 34C17 24 17 10 25 0c8 10 7 24-1 34z" fill={primary400} />
      <Path d="M10 32h28l-3 19a5 5 0 0 1-5 4H18a5 5 0 0 1-5-4z" fill="#fff" />
    </G>
  );
}

export function House() {
  const { primary200, primary300, secondary300 } = useTints();
  // The roof is an open line and needs its fill of none, or the area below it would be filled as a
  // triangle over the top of the walls.
  return (
    <G>
      <Path d="M6 20h36v23a4 4 0 0 1-4 4H10a4 4 0 0 1-4-4z" fill="#fff" />
      <Path
        d="M3 22L24 4l21 18"
        stroke={primary300}
        strokeWidth={6}
        strokeLinecap="round"
        strokeLinejoin="round"
        fill="none"
      />
      <Path d="M24 41c-9-5-11-9-9-13 2-3 7-3 9 1 2-4 7-4 9-1 2 4 0 8-9 13z" fill={secondary300} />
      <Path d="M2 47h44" stroke={primary200} strokeWidth={3} strokeLinecap="round" />
    </G>
  );
}
