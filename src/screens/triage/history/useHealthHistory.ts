import { useState } from 'react';
import { missingIn, sorted, toggled } from '@/components/selection/named';
import { listIllnesses } from '@/core/api/health';
import type { IllnessItem } from '@/core/api/types';
import { usePatientAnswer } from '@/flows/loading/usePatientAnswer';
import { store, useAppDispatch } from '@/store';
import { selectTriage, storeIllnessesAndMedications } from '@/store/slices/triage';
import type { TriageMedication } from '@/store/types';
import { readList } from '../parts/readList';
import { useMedicineSearch } from '../parts/useMedicineSearch';
import type { StepProps } from '../shell/types';
import { useStepSave } from '../shell/useStepSave';

/** Keeps the choices on the screen. They reach the store only when the patient saves. */
export function useHealthHistory(stepActions: Pick<StepProps, 'nextStep' | 'returnToResume'>) {
  const dispatch = useAppDispatch();
  const [illnesses, setIllnesses] = useState(() => selectTriage(store.getState()).illnesses);
  const [medications, setMedications] = useState(() => selectTriage(store.getState()).medications);
  // Illnesses from the store and from the search. They stay in the list after the patient has deselected them.
  const [offered, setOffered] = useState(illnesses);
  const { fromResume, isSaving, save } = useStepSave('DOENCAS_CRONICAS_MEDICAMENTOS', stepActions);
  const catalogue = usePatientAnswer({
    name: 'illnesses',
    request: (token) => readList(listIllnesses(token)),
  });
  const common = catalogue.value ?? [];

  const search = useMedicineSearch(medications, { keepsFormer: true });
  const [amount, setAmount] = useState(0);
  const entry = search.picked && amount > 0 ? { ...search.picked, amount } : undefined;

  function addMedication(medication: TriageMedication) {
    setMedications((before) => [...before, medication]);
    search.reset();
    setAmount(0);
  }

  return {
    catalogue,
    illnesses,
    medications,
    shown: sorted([...missingIn(common, offered), ...common]),
    fromResume,
    isSaving,
    toggle: (illness: IllnessItem) => setIllnesses((before) => toggled(before, illness)),
    addIllnesses(picks: IllnessItem[]) {
      setOffered((before) => [...missingIn(before, picks), ...before]);
      setIllnesses((before) => sorted([...missingIn(before, picks), ...before]));
    },
    search,
    amount,
    setAmount,
    handleAddMedication: () => entry && addMedication(entry),
    removeMedication: (removed: TriageMedication) =>
      setMedications((before) => before.filter((other) => other !== removed)),
    save() {
      // Also saves a medicine that the patient has picked and counted but not added to the list.
      const allMedicines = entry ? [...medications, entry] : medications;
      if (entry) addMedication(entry);
      dispatch(storeIllnessesAndMedications({ illnesses, medications: allMedicines }));
      return save();
    },
  };
}
