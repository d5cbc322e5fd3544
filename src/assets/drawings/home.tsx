import { Circle, G, Path, Rect } from 'react-native-svg';
import { Canvas, type DrawingProps } from '@/assets/kit/Canvas';
import { Heart, Shield, SunAndCloud } from '@/assets/kit/care';
import { HandWithPhone } from '@/assets/kit/hands';
import { Calendar, Clock, Phone, Plant, SpeechBubble } from '@/assets/kit/office';
import { Person } from '@/assets/kit/Person';
import { At, Hill } from '@/assets/kit/place';
import { Scene } from '@/assets/kit/Scene';

/** Shows the way from the phone to a web page. */
export const PhoneToOffice = (props: DrawingProps) => (
  <Canvas size={[231, 200]} given={props}>
    {({ primary100, primary200, primary300, primary500, secondary300 }) => (
      <>
        <Path d="M8 178C-6 96 46 22 118 22s118 66 106 156z" fill={primary100} />
        <Rect x={82} y={48} width={126} height={104} rx={10} fill="#fff" />
        <Path d="M82 70V58a10 10 0 0 1 10-10h106a10 10 0 0 1 10 10v12z" fill={primary500} />
        <G fill={primary200}>
          <Circle cx={94} cy={59} r={3} />
          <Circle cx={104} cy={59} r={3} />
          <Circle cx={114} cy={59} r={3} />
        </G>
        <At x={156} y={84} size={0.8}>
          <Heart />
        </At>
        <Path d="M104 136h86" stroke={primary200} strokeWidth={7} strokeLinecap="round" />
        <At x={26} y={74} size={1.6}>
          <Phone />
        </At>
        <G stroke={secondary300} strokeWidth={7} strokeLinecap="round" strokeLinejoin="round" fill="none">
          <Path d="M52 112h72M108 96l17 16-17 16" />
        </G>
        <Path d="M14 178h204" stroke={primary300} strokeWidth={4} strokeLinecap="round" />
      </>
    )}
  </Canvas>
);

/** A phone call to the health-plan operator, who books the appointment. */
export const AskOperator = (props: DrawingProps) => (
  <Canvas size={[220, 170]} given={props}>
    {({ primary100, primary300 }) => (
      <>
        <Path d="M0 170v-40C0 48 30 24 110 24s110 24 110 106v40z" fill={primary100} />
        <At x={142} y={54} size={1.2} turn={6}>
          <Calendar />
        </At>
        <At x={16} y={62} size={1.15}>
          <SpeechBubble>
            <Path d="M12 17h.1M24 17h.1M36 17h.1" stroke={primary300} strokeWidth={6} strokeLinecap="round" />
          </SpeechBubble>
        </At>
        <At x={72} y={30} size={1.42}>
          <HandWithPhone skin="brown" />
        </At>
      </>
    )}
  </Canvas>
);

/** Three professionals who look after the same patient. */
export const CareTeam = (props: DrawingProps) => (
  <Canvas size={[280, 140]} given={props}>
    {() => (
      <>
        <Hill width={280} />
        <At x={8} y={34} size={0.64}>
          <Person skin="light" hair="long" hairColour="chestnut" wears="coat" />
        </At>
        <At x={166} y={34} size={0.64}>
          <Person skin="tan" hair="short" wears="scrubs" hasBeard />
        </At>
        <At x={78} y={17} size={0.77}>
          <Person skin="deep" hair="bun" wears="coat" hasStethoscope />
        </At>
      </>
    )}
  </Canvas>
);

/** The code that the patient receives before a consultation. */
export const SecurityCode = (props: DrawingProps) => (
  <Canvas size={[220, 140]} given={props}>
    {({ primary300 }) => (
      <>
        <Hill />
        <At x={22} y={64}>
          <Clock />
        </At>
        <At x={82} y={10} size={1.75}>
          <Phone />
        </At>
        <At x={70} y={42} size={1.7}>
          <SpeechBubble>
            <Path
              d="M8 17h.1M14.5 17h.1M21 17h.1M27.5 17h.1M34 17h.1M40.5 17h.1"
              stroke={primary300}
              strokeWidth={4}
              strokeLinecap="round"
            />
          </SpeechBubble>
        </At>
        <At x={160} y={70} size={1.1}>
          <Shield />
        </At>
      </>
    )}
  </Canvas>
);

export const WellBeing = (props: DrawingProps) => (
  <Scene given={props} left={<Plant />} right={<SunAndCloud />}>
    <Person skin="tan" hair="bun" wears="jumper" />
  </Scene>
);
