/** The screens between the first question and the thanks. The names are also the keys of their texts. */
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

/** The position of a screen among those that the patient passes. */
export function ratingStep(section: RatingSection, tookPlace: boolean) {
  const sections = tookPlace ? afterConsultation : withoutConsultation;
  return { step: sections.indexOf(section) + 1, totalSteps: sections.length, progress: progress[section] };
}
