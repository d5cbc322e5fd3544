/** The progress of the activation at each screen, from 0 to 7. */
export const progress = {
  start: 0,
  clinicChoice: 1.5,
  birthDate: 2,
  dataReview: 3,
  dataCorrection: 3.5,
  code: 4,
  password: 5,
  dependents: 6,
  terms: 6.93,
};

/** The progress at the screens for a dependant. They come between the list of dependants and the terms. */
export const dependentProgress = {
  accountQuestion: 6.1,
  dataReview: 6.2,
  dataCorrection: 6.3,
  code: 6.5,
  password: 6.6,
};
