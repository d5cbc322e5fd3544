/** The screens between the first question and the thanks, named as their texts are. */
export type RatingSection =
  'rateProfessional' | 'recommendProfessional' | 'cannotConsult' | 'rateOurPlatform' | 'recommendOurPlatform';

const afterConsultation: RatingSection[] = [
  'rateProfessional',
  'recommendProfessional',
  'rateOurPlatform',
  'recommendOurPlatform',
];
const withoutConsultation: RatingSection[] = ['cannotConsult', 'rateOurPlatform', 'recommendOurPlatform'];

const progress = {
  rateProfessional: '25%',
  cannotConsult: '25%',
  recommendProfessional: '50%',
  rateOurPlatform: '75%',
  recommendOurPlatform: '100%',
} as const;

/** Where a screen stands on its road. */
export function ratingStep(section: RatingSection, tookPlace: boolean) {
  const road = tookPlace ? afterConsultation : withoutConsultation;
  return { step: road.indexOf(section) + 1, totalSteps: road.length, progress: progress[section] };
}
