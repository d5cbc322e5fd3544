import { Path } from 'react-native-svg';
import { Canvas, type DrawingProps } from '@/assets/kit/Canvas';
import { Phone, Plant } from '@/assets/kit/office';
import { At, Hill } from '@/assets/kit/place';
import { OnHill } from '@/assets/kit/Scene';
import { Badge } from '@/assets/kit/signs';

/** A phone with a download arrow, for a new version of the app. */
export const LookForUpdate = (props: DrawingProps) => (
  <Canvas size={[220, 140]} given={props}>
    {({ secondary300 }) => (
      <>
        <Hill />
        <At x={26} y={82}>
          <Plant />
        </At>
        <At x={82} y={24} size={1.8}>
          <Phone />
        </At>
        <Path
          d="M111 54v34M98 76l13 13 13-13M98 102h26"
          stroke={secondary300}
          strokeWidth={6}
          strokeLinecap="round"
          strokeLinejoin="round"
          fill="none"
        />
      </>
    )}
  </Canvas>
);

/** A phone with an error on its screen. */
export const SomethingWrong = (props: DrawingProps) => (
  <OnHill given={props}>
    <At x={26} y={82}>
      <Plant />
    </At>
    <At x={82} y={24} size={1.8}>
      <Phone />
    </At>
    <At x={118} y={84} size={0.95}>
      <Badge verdict="no" />
    </At>
  </OnHill>
);
