import { Path } from 'react-native-svg';
import { Canvas, type DrawingProps } from '@/assets/kit/Canvas';
import { Phone, Plant } from '@/assets/kit/office';
import { At, Hill } from '@/assets/kit/place';
import { BubbleWithHeart } from '@/assets/kit/Scene';

/** A phone that rings while it is used for something else. */
export const RingingPhone = (props: DrawingProps) => (
  <Canvas size={[220, 140]} given={props}>
    {({ primary200, secondary300 }) => (
      <>
        <Hill />
        <At x={22} y={80} size={0.95}>
          <Plant />
        </At>
        <At x={82} y={16} size={1.9} turn={4}>
          <Phone>
            <Path
              d="M8 16h16M8 22h11M8 40h16M8 46h9"
              stroke={primary200}
              strokeWidth={3}
              strokeLinecap="round"
            />
          </Phone>
        </At>
        <Path
          d="M70 34q-9 16-7 34M58 30q-12 20-9 44M154 26q6 7 7 16M166 21q8 9 9 20"
          stroke={secondary300}
          strokeWidth={4}
          strokeLinecap="round"
          fill="none"
        />
        <At x={122} y={50} size={1.1}>
          <BubbleWithHeart />
        </At>
      </>
    )}
  </Canvas>
);
