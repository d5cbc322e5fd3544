import { Circle, G, Path } from 'react-native-svg';
import { type DrawingProps, useTints } from '@/assets/kit/Canvas';
import { Bottle, Heart, Thermometer } from '@/assets/kit/care';
import { Mug } from '@/assets/kit/household';
import { Paper, Phone } from '@/assets/kit/office';
import { skins } from '@/assets/kit/Person';
import { Clipboard, PaperClip, Pen, Photo } from '@/assets/kit/papers';
import { At } from '@/assets/kit/place';
import { OnHill } from '@/assets/kit/Scene';

/** The questions before a consultation. */
export const TriageClipboard = (props: DrawingProps) => (
  <OnHill given={props}>
    <At x={24} y={72}>
      <Heart />
    </At>
    <At x={74} y={16} size={1.35}>
      <Clipboard />
    </At>
    <At x={184} y={66} size={1.05}>
      <Pen />
    </At>
  </OnHill>
);

/** A phone takes a picture of a spot on an arm. */
export const LesionPhoto = (props: DrawingProps) => (
  <OnHill given={props}>
    <Arm />
    <At x={80} y={14} size={1.95}>
      <Phone>
        <Path d="M3 19h26v22H3z" fill={skins.tan.face} />
        <Spot x={16} y={30} />
        <G stroke="#fff" strokeWidth={1.6} strokeLinecap="round" strokeLinejoin="round" fill="none">
          <Path d="M7 27v-4h4M25 27v-4h-4M7 33v4h4M25 33v4h-4" />
        </G>
        <Circle cx={16} cy={48} r={3.4} fill="#fff" />
      </Phone>
    </At>
  </OnHill>
);

const Arm = () => (
  <G stroke={skins.tan.face} strokeLinecap="round" fill="none">
    <Path d="M196 109L64 94" strokeWidth={32} />
    <Sleeve />
    <Path d="M60 86L34 76M56 94L26 90M58 101L30 104M62 107L40 114" strokeWidth={9.5} />
    <Path d="M70 84L56 66" strokeWidth={10} />
  </G>
);

function Sleeve() {
  const { primary300, primary400 } = useTints();
  return (
    <G strokeLinecap="butt" fill="none">
      <Path d="M184 107.5L219 111.5" stroke={primary300} strokeWidth={42} />
      <Path d="M180 107L187 108" stroke={primary400} strokeWidth={46} />
    </G>
  );
}

const Spot = ({ x, y }: { x: number; y: number }) => <Circle cx={x} cy={y} r={4} fill="#E0573F" />;

export const AttachedFiles = (props: DrawingProps) => (
  <OnHill given={props}>
    <At x={38} y={72} size={1.2} turn={-9}>
      <Photo />
    </At>
    <At x={108} y={46} size={1.75} turn={5}>
      <Paper />
    </At>
    <At x={148} y={36} size={0.9} turn={12}>
      <PaperClip />
    </At>
  </OnHill>
);

/** How does she feel? */
export const FeverCheck = (props: DrawingProps) => (
  <OnHill given={props}>
    <At x={40} y={66} size={1.45}>
      <Mug />
    </At>
    <At x={106} y={46} size={1.75}>
      <Thermometer />
    </At>
  </OnHill>
);

/** What she lives with, and what she takes for it. */
export const DailyMedicine = (props: DrawingProps) => (
  <OnHill given={props}>
    <At x={42} y={74} size={1.25}>
      <Heart />
    </At>
    <At x={96} y={48} size={1.75}>
      <Bottle />
    </At>
  </OnHill>
);
