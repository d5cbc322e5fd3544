import { sorted } from '@/components/selection/named';
import { listOwnIllnesses, listOwnMedicines } from '@/core/api/health';
import { forPatient } from '@/flows/loading/forPatient';
import { store } from '@/store';
import { selectTriage, storeIllnessesAndMedications } from '@/store/slices/triage';

/** Fills the lists of illnesses and medicines from the patient's record. A list that has entries stays as it is. */
export function prefillHealth(isWanted: () => boolean) {
  const { illnesses, medications } = selectTriage(store.getState());

  async function fillMedicines() {
    const answer = await forPatient(listOwnMedicines);
    if (!isWanted() || answer.kind !== 'accepted' || !answer.object?.length) return;
    const known = answer.object.flatMap(({ dose: amount, medicamento }) => {
      if (!medicamento) return [];
      const { id, nome, classeTerapeutica, principioAtivo } = medicamento;
      return [{ amount, id, nome, classeTerapeutica, principioAtivo }];
    });
    store.dispatch(storeIllnessesAndMedications({ medications: known }));
  }

  async function fillIllnesses() {
    const answer = await forPatient(listOwnIllnesses);
    if (!isWanted() || answer.kind !== 'accepted' || !answer.object?.length) return;
    const known = answer.object.flatMap(({ doencaTriagem }) => doencaTriagem ?? []);
    store.dispatch(storeIllnessesAndMedications({ illnesses: sorted(known) }));
  }

  return Promise.all([
    medications.length === 0 && fillMedicines(),
    illnesses.length === 0 && fillIllnesses(),
  ]);
}
