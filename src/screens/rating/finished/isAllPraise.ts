import type { RatingRoutes } from '@/core/navigation/routes/rating';

type Marks = Pick<
  RatingRoutes['RateFinished'],
  'professionalNPS' | 'platformNPS' | 'professionalRate' | 'platformRate'
>;

/** Whether she liked everything. What was not asked is no praise. */
export const isAllPraise = ({ professionalNPS = 0, platformNPS, professionalRate, platformRate }: Marks) =>
  professionalNPS >= 8 && platformNPS >= 8 && (professionalRate ?? 0) >= 5 && (platformRate ?? 0) >= 5;
