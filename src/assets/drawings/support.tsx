import type { DrawingProps } from '@/assets/kit/Canvas';
import { Dots, SpeechBubble } from '@/assets/kit/office';
import { Person } from '@/assets/kit/Person';
import { BubbleWithHeart, Scene } from '@/assets/kit/Scene';

/** A person of the support team. */
export const SupportPerson = (props: DrawingProps) => (
  <Scene
    given={props}
    left={<BubbleWithHeart />}
    right={
      <SpeechBubble>
        <Dots />
      </SpeechBubble>
    }
  >
    <Person skin="brown" hair="bob" wears="shirt" hasHeadset />
  </Scene>
);
