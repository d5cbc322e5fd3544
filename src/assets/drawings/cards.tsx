import { Canvas, type DrawingProps } from '@/assets/kit/Canvas';
import { Plant } from '@/assets/kit/office';
import { BankCard } from '@/assets/kit/papers';
import { At } from '@/assets/kit/place';
import { OnHill } from '@/assets/kit/Scene';

/** For a patient without saved payment cards. */
export const NoCards = (props: DrawingProps) => (
  <OnHill given={props}>
    <At x={24} y={76}>
      <Plant />
    </At>
    <At x={72} y={56} size={1.15} turn={-6}>
      <BankCard />
    </At>
  </OnHill>
);

export const CardFront = (props: DrawingProps) => (
  <Canvas size={[84, 54]} given={props}>
    {() => <BankCard />}
  </Canvas>
);

/** The back of a payment card. Shows where the security code is printed. */
export const CardBack = (props: DrawingProps) => (
  <Canvas size={[84, 54]} given={props}>
    {() => <BankCard isTurned />}
  </Canvas>
);
