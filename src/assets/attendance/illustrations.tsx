import { Circle, Path } from 'react-native-svg';
import { Canvas, type DrawingProps, useTints } from '@/assets/kit/Canvas';
import { SoundWave } from '@/assets/kit/care';
import { HandWithPhone } from '@/assets/kit/hands';
import { icons } from '@/assets/kit/icons';
import { Clock, Plant, SpeechBubble } from '@/assets/kit/office';
import { Person } from '@/assets/kit/Person';
import { At } from '@/assets/kit/place';
import { Scene } from '@/assets/kit/Scene';

/** Somebody who has time until it is her turn. */
export const WaitingTime = (props: DrawingProps) => (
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

/** A phone that shows its own picture, and is heard. */
export const CallCheck = (props: DrawingProps) => (
  <Scene
    given={props}
    left={
      <SpeechBubble>
        <Camera />
      </SpeechBubble>
    }
    right={<SoundWave />}
  >
    <At x={38} y={0} size={1.66}>
      <HandWithPhone skin="brown" />
    </At>
  </Scene>
);

function Camera() {
  const { primary300 } = useTints();
  return (
    <At x={8} y={1} size={1.35}>
      <Path
        d={icons.camera}
        stroke={primary300}
        strokeWidth={2.6}
        strokeLinecap="round"
        strokeLinejoin="round"
        fill="none"
      />
    </At>
  );
}

/** Somebody who is not seen. */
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
