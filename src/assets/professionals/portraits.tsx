import type { ReactNode } from 'react';
import { Circle, Rect } from 'react-native-svg';
import { Canvas, type DrawingProps } from '@/assets/kit/Canvas';
import { Stethoscope } from '@/assets/kit/clothes';
import { Glasses, Person } from '@/assets/kit/Person';
import { At } from '@/assets/kit/place';

type PortraitProps = { given: DrawingProps; children: ReactNode };

/** Fills its square, so that it can be shown round or with rounded corners. */
const Portrait = ({ given, children }: PortraitProps) => (
  <Canvas size={[180, 180]} given={given}>
    {({ primary100, primary200 }) => (
      <>
        <Rect width={180} height={180} fill={primary100} />
        <Circle cx={90} cy={104} r={70} fill={primary200} opacity={0.5} />
        <At x={10} y={18}>
          {children}
        </At>
      </>
    )}
  </Canvas>
);

// Who is shown while a professional has no photo: in the waiting room, and while the call comes in.

export const WaitingRoomMan = (props: DrawingProps) => (
  <Portrait given={props}>
    <Person skin="tan" hair="short" wears="coat" />
    <Stethoscope />
  </Portrait>
);

export const WaitingRoomWoman = (props: DrawingProps) => (
  <Portrait given={props}>
    <Person skin="brown" hair="curly" wears="coat" />
    <Stethoscope />
  </Portrait>
);

export const CallingMan = (props: DrawingProps) => (
  <Portrait given={props}>
    <Person skin="brown" hair="short" wears="scrubs" hasBeard />
  </Portrait>
);

export const CallingWoman = (props: DrawingProps) => (
  <Portrait given={props}>
    <Person skin="light" hair="long" hairColour="chestnut" wears="coat">
      <Glasses />
    </Person>
  </Portrait>
);
