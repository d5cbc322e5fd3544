import { Circle, G, Path, Rect } from 'react-native-svg';
import { Canvas, type DrawingProps } from '@/assets/kit/Canvas';
import { PhoneWithPerson, VideoCamera } from '@/assets/kit/devices';
import { At } from '@/assets/kit/place';
import { OnHill } from '@/assets/kit/Scene';
import { Waves } from '@/assets/kit/signs';

/** For the test of camera and network before a call. */
export const ConnectionTest = (props: DrawingProps) => (
  <OnHill given={props}>
    <At x={22} y={72}>
      <VideoCamera />
    </At>
    <At x={80} y={12} size={1.95}>
      <PhoneWithPerson skin="tan" hair="long" hairColour="brown" wears="jumper" />
    </At>
    <At x={154} y={68} size={1.05}>
      <Waves />
    </At>
  </OnHill>
);

export const LostConnection = (props: DrawingProps) => (
  <Canvas size={[160, 160]} given={props}>
    {({ primary100, primary200, primary300, secondary300 }) => (
      <>
        <Circle cx={80} cy={80} r={80} fill={primary100} />
        <G fill="#fff">
          <Circle cx={48} cy={93} r={22} />
          <Circle cx={78} cy={76} r={28} />
          <Circle cx={112} cy={94} r={21} />
          <Rect x={48} y={88} width={64} height={27} />
        </G>
        <G stroke={primary300} strokeWidth={6} strokeLinecap="round" fill="none">
          <Path d="M61 82q19-16 38 0" stroke={primary200} />
          <Path d="M69 92q11-9 22 0" />
        </G>
        <Circle cx={80} cy={102} r={4.5} fill={primary300} />
        <Circle cx={118} cy={58} r={15} fill={secondary300} />
        <Path d="M112.5 52.5l11 11M123.5 52.5l-11 11" stroke="#fff" strokeWidth={4.5} strokeLinecap="round" />
      </>
    )}
  </Canvas>
);
