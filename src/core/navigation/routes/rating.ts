import type { Open } from './open';

/** What the patient is asked after a consultation. */
export type RatingRoutes = {
  RateUs: Open;
  RateProfessional: Open;
  CannotConsult: Open;
  RateOurPlatform: Open;
  RecommendProfessional: Open;
  RecommendOurPlatform: Open;
  RateFinished: Open;
};
