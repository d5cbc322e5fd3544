import { missingIn, sorted, toggled } from '@/components/selection/named';
import type { SymptomRecord } from '@/core/api/types';
import type { Answer } from '@/store/types';

export type SymptomChoice = {
  symptoms: SymptomRecord[];
  /** Those that bother most. */
  strongSymptoms: SymptomRecord[];
  symptomsIntensity: Answer;
};

/** What is no symptom any more can't be a strong one, and without symptoms there is nothing to grade. */
const withSymptoms = (
  { strongSymptoms, symptomsIntensity }: SymptomChoice,
  symptoms: SymptomRecord[],
): SymptomChoice => ({
  symptoms,
  strongSymptoms: sorted(strongSymptoms.filter((strong) => symptoms.some(({ id }) => id === strong.id))),
  symptomsIntensity: symptoms.length > 0 ? symptomsIntensity : { value: '', label: '' },
});

export const toggleSymptom = (before: SymptomChoice, symptom: SymptomRecord) =>
  withSymptoms(before, sorted(toggled(before.symptoms, symptom)));

/** What was searched for stands in front. */
export const addSymptoms = (before: SymptomChoice, picks: SymptomRecord[]) =>
  withSymptoms(before, [...missingIn(before.symptoms, picks), ...before.symptoms]);
