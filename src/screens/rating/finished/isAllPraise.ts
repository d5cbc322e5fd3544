import type { RatingRoutes } from '@/core/navigation/routes/rating';

type Marks = Pick<
  RatingRoutes['RateFinished'],
  'professionalNPS' | 'platformNPS' | 'professionalRate' | 'platformRate'
>;

/** Whether the patient liked everything. A missing answer does not count as praise. */
export const isAllPraise = ({ professionalNPS = 0, platformNPS, professionalRate, platformRate }: Marks) =>
  professionalNPS >= 8 && platformNPS >= 8 && (professionalRate ?? 0) >= 5 && (platformRate ?? 0) >= 5;
