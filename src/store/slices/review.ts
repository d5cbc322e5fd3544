/** A rating while the patient writes it, of the professional or of the platform. */
export type Review = {
  /** Stars; null while none is chosen. */
  rate: number | null;
  improves: string[];
  compliments: string[];
  comment: string;
};

export const noReview: Review = { rate: null, improves: [], compliments: [], comment: '' };
