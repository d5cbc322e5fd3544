import type { ReactNode } from 'react';
import { Circle, G, Path } from 'react-native-svg';
import { Canvas, type DrawingProps, useTints } from '@/assets/kit/Canvas';
import { Calendar, Clock } from '@/assets/kit/office';
import { Person } from '@/assets/kit/Person';
import { At } from '@/assets/kit/place';
import { BubbleWithHeart, Scene } from '@/assets/kit/Scene';

/** What has happened to an appointment, as a mark on the calendar's corner. */
const Marked = ({ given, children }: { given: DrawingProps; children: ReactNode }) => (
  <Canvas size={[200, 200]} given={given}>
    {({ primary100 }) => (
      <>
        <Circle cx={100} cy={100} r={100} fill={primary100} />
        <At x={44} y={38} size={2.3}>
          <Calendar />
        </At>
        {children}
      </>
    )}
  </Canvas>
);

function Crossed() {
  const { secondary300, primary100 } = useTints();
  return (
    <G>
      <Circle cx={24} cy={24} r={24} fill={secondary300} stroke={primary100} strokeWidth={5} />
      <Path d="M16 16l16 16M32 16L16 32" stroke="#fff" strokeWidth={5} strokeLinecap="round" />
    </G>
  );
}

/** Nobody expects the patient any more. */
export const CancelledAppointment = (props: DrawingProps) => (
  <Marked given={props}>
    <At x={124} y={116}>
      <Crossed />
    </At>
  </Marked>
);

/** Too late, or at another time. */
export const OtherTime = (props: DrawingProps) => (
  <Marked given={props}>
    <At x={118} y={108} size={1.3}>
      <Clock />
    </At>
  </Marked>
);

/** The professional had to cancel, and is sorry. */
export const CancelledByProfessional = (props: DrawingProps) => (
  <Scene given={props} left={<Calendar />} right={<BubbleWithHeart />}>
    <Person skin="deep" hair="bun" wears="coat" hasStethoscope />
  </Scene>
);
