/*
 * Composes two scenes about a consultation from shared drawings. In the first, a hand with a phone
 * takes the place of the person, enlarged 1.55 times from 52 by 100 to about 81 by 155.
 */
import type { DrawingProps } from '@/assets/kit/Canvas';
import { Heart } from '@/assets/kit/care';
import { HandWithPhone } from '@/assets/kit/hands';
import { SpeechBubble } from '@/assets/kit/office';
import { Person } from '@/assets/kit/Person';
import { At } from '@/assets/kit/place';
import { BubbleWithHeart, Scene } from '@/assets/kit/Scene';
import { Star } from '@/assets/kit/Star';

/**
 * At y 6 and 22 high, the star leaves 6 free above and below in the bubble's 34.
 */
const BubbleWithStar = () => (
  <SpeechBubble>
    <At x={13} y={6}>
      <Star height={22} fill="#FFC83D" />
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

/** Somebody tells her friends. */
export const Recommendation = (props: DrawingProps) => (
  <Scene given={props} left={<Heart />} right={<BubbleWithStar />}>
    <Person skin="tan" hair="long" hairColour="brown" wears="jumper" />
  </Scene>
);
