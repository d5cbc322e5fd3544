import { useState } from 'react';
import { idsOf } from '@/components/selection/named';
import { searchMedicines } from '@/core/api/health';
import type { Id, MedicineSearchEntry } from '@/core/api/types';
import { t } from '@/core/i18n';
import { showOutsideCall } from '@/flows/loading/showOutsideCall';
import { useSearch } from '@/flows/search/useSearch';

export type Medicine = MedicineSearchEntry & { id: Id };

export type MedicineSearch = ReturnType<typeof useMedicineSearch>;

const maxResults = 5;

const showFailure = () =>
  showOutsideCall({
    title: t('home:triage.healthHistory.addMedications.ops'),
    message: t('home:triage.healthHistory.addMedications.error'),
  });

/** Searches for medicines by name and keeps the one that the patient picks. Leaves out the medicines in `listed`. */
export function useMedicineSearch(listed: { id?: Id }[], { keepsFormer = false } = {}) {
  const { text, found, hasFoundNone, search, clear } = useSearch({
    find: searchMedicines,
    keepsFormer,
    onUnreachable: showFailure,
  });
  const [picked, setPicked] = useState<Medicine>();
  const ids = idsOf(listed);

  const suggestions = found
    .filter(({ idMedicamento }) => !ids.has(String(idMedicamento)))
    .slice(0, maxResults)
    .map((entry) => ({ ...entry, id: entry.idMedicamento, descricao: toSentenceCase(entry.nome) }));

  return {
    text: picked ? toSentenceCase(picked.nome) : text,
    picked,
    suggestions,
    hasFoundNone,
    /** Whether there is something below the field that the patient should see. */
    hasAnswer: suggestions.length > 0 || hasFoundNone,
    change(typed: string) {
      setPicked(undefined);
      search(typed);
    },
    pick({ descricao, ...medicine }: Medicine & { descricao?: string }) {
      clear();
      setPicked(medicine);
    },
    reset() {
      clear();
      setPicked(undefined);
    },
  };
}

/** The platform writes medicines in capital letters. */
const toSentenceCase = (name = '') => name.charAt(0).toUpperCase() + name.slice(1).toLowerCase();
