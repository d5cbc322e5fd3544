import { useState } from 'react';
import { resultOf } from '@/core/api/answer';
import { listIllnesses } from '@/core/api/health';
import type { IllnessItem } from '@/core/api/types';
import { usePatientAnswer } from '@/flows/loading/usePatientAnswer';
import { store, useAppDispatch } from '@/store';
import { selectTriage, storeIllnessesAndMedications } from '@/store/slices/triage';
import type { TriageMedication } from '@/store/types';
import { missingIn, sorted, toggled } from '../parts/named';
import type { StepProps } from '../shell/types';
import { useStepSave } from '../shell/useStepSave';

async function readCatalogue(token: string): Promise<IllnessItem[] | undefined> {
  const list = resultOf(await listIllnesses(token));
  return list === null ? [] : list;
}

/** What the patient chooses stays on the screen until she saves it. */
export function useHealthHistory(way: Pick<StepProps, 'nextStep' | 'returnToResume'>) {
  const dispatch = useAppDispatch();
  const [illnesses, setIllnesses] = useState(() => selectTriage(store.getState()).illnesses);
  const [medications, setMedications] = useState(() => selectTriage(store.getState()).medications);
  const [added, setAdded] = useState(illnesses);
  const { fromResume, isSaving, save } = useStepSave('DOENCAS_CRONICAS_MEDICAMENTOS', way);
  const catalogue = usePatientAnswer({ name: 'illnesses', ask: readCatalogue });
  const common = catalogue.value ?? [];

  return {
    catalogue,
    illnesses,
    medications,
    shown: sorted([...missingIn(common, added), ...common]),
    fromResume,
    isSaving,
    toggle: (illness: IllnessItem) => setIllnesses((before) => toggled(before, illness)),
    addIllnesses(picks: IllnessItem[]) {
      setAdded((before) => [...missingIn(before, picks), ...before]);
      setIllnesses((before) => sorted([...missingIn(before, picks), ...before]));
    },
    addMedication: (entry: TriageMedication) => setMedications((before) => [...before, entry]),
    removeMedication: (entry: TriageMedication) =>
      setMedications((before) => before.filter((other) => other !== entry)),
    save() {
      dispatch(storeIllnessesAndMedications({ illnesses, medications }));
      return save();
    },
  };
}
