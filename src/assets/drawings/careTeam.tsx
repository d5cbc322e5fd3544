import { Path, Rect } from 'react-native-svg';
import { Canvas, type DrawingProps } from '@/assets/kit/Canvas';
import { Heart, SunAndCloud } from '@/assets/kit/care';
import { Plant } from '@/assets/kit/office';
import { At } from '@/assets/kit/place';
import { BubbleWithHeart } from '@/assets/kit/Scene';

/** The background of a care-team member's photo. The photo covers the middle of the drawing. */
export const CareBanner = (props: DrawingProps) => (
  <Canvas size={[375, 225]} given={props}>
    {({ primary100, primary200 }) => (
      <>
        <Rect width={375} height={225} fill={primary100} />
        <Path d="M0 225v-62c60-34 128-40 188-22s128 10 187-20v104z" fill={primary200} />
        <At x={22} y={30}>
          <SunAndCloud />
        </At>
        <At x={18} y={116} size={1.3}>
          <Plant />
        </At>
        <At x={296} y={34} size={1.1} turn={6}>
          <BubbleWithHeart />
        </At>
        <At x={308} y={124}>
          <Heart />
        </At>
      </>
    )}
  </Canvas>
);
