import type { DrawingProps } from '@/assets/kit/Canvas';
import { Person } from '@/assets/kit/Person';
import { At } from '@/assets/kit/place';
import { OnHill } from '@/assets/kit/Scene';
import { Star } from '@/assets/kit/signs';

const stars = [
  { x: 12, y: 74, turn: -20 },
  { x: 42, y: 30, turn: -10 },
  { x: 95, y: 0, turn: 0 },
  { x: 147, y: 24, turn: 10 },
  { x: 181, y: 64, turn: 20 },
];

/** Thanks for a rating. */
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
