import type { DrawingProps } from '@/assets/kit/Canvas';
import { Heart, Shield } from '@/assets/kit/care';
import { BankCard, Coin, PriceTag, Ticket } from '@/assets/kit/payment';
import { At } from '@/assets/kit/place';
import { OnHill } from '@/assets/kit/Scene';

export const PaymentCard = (props: DrawingProps) => (
  <OnHill given={props}>
    <At x={44} y={56} size={1.2} turn={-6}>
      <BankCard />
    </At>
    <At x={146} y={80} size={1.05}>
      <Shield />
    </At>
  </OnHill>
);

export const Coupon = (props: DrawingProps) => (
  <OnHill given={props}>
    <At x={46} y={60} size={1.2} turn={-5}>
      <Ticket />
    </At>
  </OnHill>
);

export const Price = (props: DrawingProps) => (
  <OnHill given={props}>
    <At x={72} y={42} size={1.1}>
      <PriceTag />
    </At>
    <At x={154} y={86} size={0.9}>
      <Coin />
    </At>
    <At x={30} y={86} size={0.8}>
      <Heart />
    </At>
  </OnHill>
);
