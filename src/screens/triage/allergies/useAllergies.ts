import { useState } from 'react';
import { store, useAppDispatch } from '@/store';
import { selectTriage, storeAllergies } from '@/store/slices/triage';
import type { Answer, MedicationAllergyEntry } from '@/store/types';
import { useMedicineSearch } from '../parts/useMedicineSearch';
import type { StepProps } from '../shell/types';
import { useStepSave } from '../shell/useStepSave';
import { isBlank, isGiven } from './answers';

function answersInStore() {
  const { hasMedicationAllergy, iodineOrContrastAllergy, seafoodAllergy } = selectTriage(store.getState());
  return { hasMedicationAllergy, iodineOrContrastAllergy, seafoodAllergy };
}

/** Keeps the answers on the screen. They reach the store only when the patient saves. */
export function useAllergies(stepActions: Pick<StepProps, 'nextStep' | 'returnToResume'>) {
  const dispatch = useAppDispatch();
  const [answers, setAnswers] = useState(answersInStore);
  const [medicines, setMedicines] = useState(() => selectTriage(store.getState()).medicationAllergies);
  const { fromResume, isSaving, save } = useStepSave('ALERGIAS_MEDICAMENTO', stepActions);

  const search = useMedicineSearch(medicines);
  function addPicked() {
    const { picked } = search;
    if (!picked) return;
    setMedicines((before) => [...before, picked]);
    search.reset();
  }

  const hasAllergy = answers.hasMedicationAllergy.value === 'SIM';
  const all = Object.values(answers);
  // From the review, the patient may leave all questions unanswered, but not only some of them.
  const lacksAnswers = fromResume ? all.some(isGiven) && all.some(isBlank) : !all.every(isGiven);

  return {
    answers,
    medicines,
    isIncomplete: lacksAnswers || (hasAllergy && medicines.length === 0),
    fromResume,
    isSaving,
    answer: (question: keyof typeof answers) => (chosen: Answer) =>
      setAnswers((before) => ({ ...before, [question]: chosen })),
    search,
    handleAddMedicationAllergy: addPicked,
    removeMedicine: (entry: MedicationAllergyEntry) =>
      setMedicines((before) => before.filter((other) => other !== entry)),
    save() {
      // Also saves a medicine that the patient has picked but not added to the list.
      const allMedicines = search.picked ? [...medicines, search.picked] : medicines;
      addPicked();
      dispatch(storeAllergies({ ...answers, medicationAllergies: hasAllergy ? allMedicines : [] }));
      return save();
    },
  };
}
