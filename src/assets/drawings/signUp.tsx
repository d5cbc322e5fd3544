import type { DrawingProps } from '@/assets/kit/Canvas';
import { Heart, Shield } from '@/assets/kit/care';
import { Phone } from '@/assets/kit/office';
import { Person, type PersonProps } from '@/assets/kit/Person';
import { Clipboard } from '@/assets/kit/papers';
import { At } from '@/assets/kit/place';
import { BubbleWithHeart, OnHill, Scene } from '@/assets/kit/Scene';
import { Badge } from '@/assets/kit/signs';

const patient: PersonProps = { skin: 'tan', hair: 'long', hairColour: 'brown', wears: 'shirt' };

/** A person who creates an account. */
export const NewPatient = (props: DrawingProps) => (
  <Scene given={props} left={<Phone />} right={<Clipboard />}>
    <Person {...patient} />
  </Scene>
);

export const AccountCreated = (props: DrawingProps) => (
  <Scene given={props} left={<Badge verdict="yes" />} right={<BubbleWithHeart />}>
    <Person {...patient} />
  </Scene>
);

export const AccountNotCreated = (props: DrawingProps) => (
  <OnHill given={props}>
    <At x={74} y={16} size={1.35}>
      <Clipboard />
    </At>
    <At x={138} y={84} size={0.95}>
      <Badge verdict="no" />
    </At>
  </OnHill>
);

export const HealthPlan = (props: DrawingProps) => (
  <OnHill given={props}>
    <At x={40} y={74} size={1.1} turn={-8}>
      <Heart />
    </At>
    <At x={78} y={30} size={1.5}>
      <Shield />
    </At>
  </OnHill>
);
