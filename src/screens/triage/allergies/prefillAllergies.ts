import { readOwnAllergies } from '@/core/api/health';
import { forPatient } from '@/flows/loading/forPatient';
import { store } from '@/store';
import { selectTriage, storeAllergies } from '@/store/slices/triage';
import type { Answer } from '@/store/types';
import { allergyOptions, isBlank } from './answers';

/** Answers the questions that the patient has left blank with the data from the patient's record. */
export async function prefillAllergies(isWanted: () => boolean) {
  const stored = selectTriage(store.getState());
  if (![stored.hasMedicationAllergy, stored.iodineOrContrastAllergy, stored.seafoodAllergy].some(isBlank))
    return;
  const answer = await forPatient(readOwnAllergies);
  if (!isWanted() || answer.kind !== 'accepted' || !answer.object) return;
  const { alergiasMedicamentos, ...record } = answer.object;
  const options = allergyOptions();
  const complete = (answered: Answer, code?: string) =>
    isBlank(answered) ? (options.find(({ value }) => value === code) ?? {}) : answered;
  const known = (alergiasMedicamentos ?? []).map((entry) => ({ ...entry, nome: entry.alergia }));

  store.dispatch(
    storeAllergies({
      hasMedicationAllergy: complete(stored.hasMedicationAllergy, record.temAlergiaMedicamentos),
      iodineOrContrastAllergy: complete(stored.iodineOrContrastAllergy, record.temAlergiaContrasteIodo),
      seafoodAllergy: complete(stored.seafoodAllergy, record.temAlergiaFrutosDoMar),
      medicationAllergies: isBlank(stored.hasMedicationAllergy) ? known : stored.medicationAllergies,
    }),
  );
}
