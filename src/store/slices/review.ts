/** An unfinished rating of the professional or the platform. */
export type Review = {
  /** Number of stars. Null if none is chosen. */
  rate: number | null;
  /** The chosen points that should become better. */
  improves: string[];
  compliments: string[];
  comment: string;
};

export const noReview: Review = { rate: null, improves: [], compliments: [], comment: '' };
