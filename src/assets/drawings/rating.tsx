import type { DrawingProps } from '@/assets/kit/Canvas';
import { Heart } from '@/assets/kit/care';
import { HandWithPhone } from '@/assets/kit/hands';
import { SpeechBubble } from '@/assets/kit/office';
import { Person } from '@/assets/kit/Person';
import { At } from '@/assets/kit/place';
import { BubbleWithHeart, OnHill, Scene } from '@/assets/kit/Scene';
import { Star } from '@/assets/kit/signs';

const BubbleWithStar = () => (
  <SpeechBubble>
    <At x={13} y={6} size={0.46}>
      <Star />
    </At>
  </SpeechBubble>
);

/** A consultation that has just ended. */
export const AfterTheCall = (props: DrawingProps) => (
  <Scene given={props} left={<BubbleWithStar />} right={<BubbleWithHeart />}>
    <At x={40} y={12} size={1.55}>
      <HandWithPhone skin="tan" />
    </At>
  </Scene>
);

/** A patient who recommends the app to friends. */
export const Recommendation = (props: DrawingProps) => (
  <Scene given={props} left={<Heart />} right={<BubbleWithStar />}>
    <Person skin="tan" hair="long" hairColour="brown" wears="shirt" />
  </Scene>
);

const stars = [
  { x: 12, y: 74, turn: -20 },
  { x: 42, y: 30, turn: -10 },
  { x: 95, y: 0, turn: 0 },
  { x: 147, y: 24, turn: 10 },
  { x: 181, y: 64, turn: 20 },
];

export const RatingThanks = (props: DrawingProps) => (
  <OnHill given={props}>
    {stars.map(({ x, y, turn }) => (
      <At key={x} x={x} y={y} size={0.6} turn={turn}>
        <Star />
      </At>
    ))}
    <At x={52} y={24} size={0.72}>
      <Person skin="tan" hair="long" hairColour="brown" wears="shirt" />
    </At>
  </OnHill>
);
