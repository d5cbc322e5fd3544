/*
 * Draws pictures about waiting, and one that replaces a video, by placing ready-made shapes on a
 * field of fixed units. Each component passes its props whole as `given`, from which Canvas takes
 * the size, style and colours. OnHill has a field of 220 by 140, so a width of 110 alone gives a
 * height of 110 × 140 / 220 = 70. The pictures that use Canvas directly set their own field and
 * get the colours through the callback. Later elements cover earlier ones, so the backgrounds come
 * first.
 */
import { Circle, Path } from 'react-native-svg';
import { Canvas, type DrawingProps } from '@/assets/kit/Canvas';
import { Mug } from '@/assets/kit/household';
import { icons } from '@/assets/kit/icons';
import { Clock, Plant, QuestionMark, SpeechBubble } from '@/assets/kit/office';
import { Person } from '@/assets/kit/Person';
import { At } from '@/assets/kit/place';
import { OnHill } from '@/assets/kit/Scene';
import { people } from '@/assets/professionals/people';

/**
 * Places and sizes are in units of the field, not in pixels of the screen, so the clock keeps its
 * share of the picture when the caller changes the width.
 */
export const WaitingTime = (props: DrawingProps) => (
  <OnHill given={props}>
    <At x={18} y={78}>
      <Plant />
    </At>
    <At x={66} y={42} size={1.85}>
      <Clock />
    </At>
    <At x={162} y={84}>
      <Mug />
    </At>
  </OnHill>
);

/** A nurse who asks whether the patient is still waiting. */
export const StillThere = (props: DrawingProps) => (
  <OnHill given={props}>
    <At x={16} y={62} size={1.05} turn={-4}>
      <SpeechBubble>
        <QuestionMark />
      </SpeechBubble>
    </At>
    <At x={48} y={10} size={0.78}>
      <Person {...people.nurse.woman} isWaving />
    </At>
  </OnHill>
);

/** A patient who waits for a consultation. */
export const PatientWaiting = (props: DrawingProps) => (
  <Canvas size={[200, 200]} given={props}>
    {({ primary100 }) => (
      <>
        <Circle cx={100} cy={100} r={100} fill={primary100} />
        <At x={112} y={22} size={1.35}>
          <Clock />
        </At>
        <At x={14} y={104} size={0.95}>
          <Plant />
        </At>
        <At x={38} y={64} size={0.82}>
          <Person skin="tan" hair="long" wears="jumper" />
        </At>
      </>
    )}
  </Canvas>
);

/** Shown instead of the patient's video while the camera is off. */
export const CameraOff = (props: DrawingProps) => (
  <Canvas size={[200, 140]} given={props}>
    {({ primary200, primary300 }) => (
      <>
        <Circle cx={100} cy={58} r={30} fill={primary200} />
        <Path d="M40 140c0-58 120-58 120 0z" fill={primary200} />
        <Circle cx={146} cy={104} r={22} fill={primary300} />
        <At x={133} y={91} size={1.1}>
          <Path
            d={icons.cameraOff}
            stroke="#fff"
            strokeWidth={2}
            strokeLinecap="round"
            strokeLinejoin="round"
            fill="none"
          />
        </At>
      </>
    )}
  </Canvas>
);
