import type { ReactNode } from 'react';
import { Canvas, type DrawingProps } from './Canvas';
import { Heart } from './care';
import { SpeechBubble } from './office';
import { At, Hill } from './place';

type SceneProps = {
  /** The size, style and colours that the caller of the drawing has passed. */
  given: DrawingProps;
  left: ReactNode;
  right: ReactNode;
  children: ReactNode;
};

/** A person or a large thing between two small things, on the hill of a card. */
export const Scene = ({ given, left, right, children }: SceneProps) => (
  <Canvas size={[220, 140]} given={given}>
    {() => (
      <>
        <Hill />
        <At x={15} y={70} size={0.9} turn={-6}>
          {left}
        </At>
        <At x={160} y={66} size={0.9} turn={6}>
          {right}
        </At>
        <At x={48} y={10} size={0.78}>
          {children}
        </At>
      </>
    )}
  </Canvas>
);

/** Things of any size on the hill of a card. */
export const OnHill = ({ given, children }: { given: DrawingProps; children: ReactNode }) => (
  <Canvas size={[220, 140]} given={given}>
    {() => (
      <>
        <Hill />
        {children}
      </>
    )}
  </Canvas>
);

export const BubbleWithHeart = () => (
  <SpeechBubble>
    <At x={14} y={7} size={0.42}>
      <Heart />
    </At>
  </SpeechBubble>
);
