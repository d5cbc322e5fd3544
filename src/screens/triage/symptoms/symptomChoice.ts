import { missingIn, sorted, toggled } from '@/components/selection/named';
import type { SymptomRecord } from '@/core/api/types';
import type { Answer } from '@/store/types';

export type SymptomChoice = {
  symptoms: SymptomRecord[];
  /** The symptoms that bother the patient most. */
  strongSymptoms: SymptomRecord[];
  symptomsIntensity: Answer;
};

/**
 * Replaces the symptoms. A removed symptom is no longer a strong one either, and without symptoms there
 * is no intensity.
 */
const replaceSymptoms = (
  { strongSymptoms, symptomsIntensity }: SymptomChoice,
  symptoms: SymptomRecord[],
): SymptomChoice => ({
  symptoms,
  strongSymptoms: sorted(strongSymptoms.filter((strong) => symptoms.some(({ id }) => id === strong.id))),
  symptomsIntensity: symptoms.length > 0 ? symptomsIntensity : { value: '', label: '' },
});

export const toggleSymptom = (before: SymptomChoice, symptom: SymptomRecord) =>
  replaceSymptoms(before, sorted(toggled(before.symptoms, symptom)));

/** Adds symptoms from the search, at the beginning of the list. */
export const addSymptoms = (before: SymptomChoice, picks: SymptomRecord[]) =>
  replaceSymptoms(before, [...missingIn(before.symptoms, picks), ...before.symptoms]);
