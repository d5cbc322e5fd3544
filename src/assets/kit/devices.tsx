/*
 * Draws a phone with a person, a camera and a microphone as shapes for use inside a Canvas, whose
 * tints they read.
 */
import { Circle, G, Path, Rect } from 'react-native-svg';
import { useTints } from './Canvas';
import { Phone } from './office';
import { Person, type PersonProps } from './Person';
import { At } from './place';

// The devices for a video call.

/** A phone, 32 by 58, with a person on its screen. */
export const PhoneWithPerson = (person: PersonProps) => {
  // At 0.18 the person is 30.6 high and ends at 24.4 + 30.6 = 55, the lower edge of the tinted
  // screen. A new size therefore needs a new y.
  const { primary200 } = useTints();
  return (
    <Phone>
      <Path
        d="M3 20h26v31.5a3.5 3.5 0 0 1-3.5 3.5h-19A3.5 3.5 0 0 1 3 51.5z"
        fill={primary200}
        opacity={0.5}
      />
      <At x={1.6} y={24.4} size={0.18}>
        <Person {...person} />
      </At>
    </Phone>
  );
};

export function VideoCamera() {
  // The lens part starts at x = 33 and the body, drawn later, reaches 38, so no gap shows between
  // them.
  const { primary300, primary400, secondary300 } = useTints();
  return (
    <G>
      <Path d="M33 22l13-8a2 2 0 0 1 3 1.7v18.6a2 2 0 0 1-3 1.7l-13-8z" fill={primary400} />
      <Rect y={8} width={38} height={34} rx={8} fill={primary300} />
      <Circle cx={10} cy={18} r={4} fill={secondary300} />
    </G>
  );
}

export function Microphone() {
  // The group turns filling off, or the curved holder would become a solid shape. The capsule sets
  // its own fill.
  const { primary300, primary500 } = useTints();
  return (
    <G strokeLinecap="round" fill="none">
      <Path d="M9 20v3a15 15 0 0 0 30 0v-3M24 38v8M15 47h18" stroke={primary500} strokeWidth={4.5} />
      <Rect x={15} width={18} height={31} rx={9} fill={primary300} />
      <Path d="M20.5 11h7M20.5 17h7" stroke="#fff" strokeWidth={3} />
    </G>
  );
}
