import { useEffect, useEffectEvent } from 'react';
import type { Answer } from '@/core/api/answer';
import { listIllnesses } from '@/core/api/health';
import { listHealthClasses, listOccupations } from '@/core/api/primaryCare';
import type { ApsSurveyOption, Id, IllnessItem } from '@/core/api/types';
import { type PatientAnswer, usePatientAnswer } from '@/flows/loading/usePatientAnswer';

export type Catalogue = PatientAnswer<ApsSurveyOption[]>;

type Source<Item> = {
  name: string;
  list: (token: string) => Promise<Answer<Item[]>>;
  toOption: (item: Item) => ApsSurveyOption;
};

export const illnessOption = (illness: IllnessItem): ApsSurveyOption => ({
  ...illness,
  label: illness.descricao ?? '',
  value: illness.id,
});

const occupations: Source<{ id: Id; value?: string }> = {
  name: 'surveyOccupations',
  list: listOccupations,
  toOption: (item) => ({ ...item, label: item.value ?? '', value: item.id }),
};
const illnesses: Source<IllnessItem> = {
  name: 'surveyIllnesses',
  list: listIllnesses,
  toOption: illnessOption,
};
const classes: Source<{ id: Id; name?: string }> = {
  name: 'surveyHealthClasses',
  list: listHealthClasses,
  toOption: (item) => ({ ...item, label: item.name ?? '', value: item.id }),
};

/**
 * The options of three questions. All are requested when the survey opens. One that failed to load is requested again
 * at its own step.
 */
export const useCatalogues = (step: number) => ({
  occupations: useCatalogue(occupations, step === 1),
  illnesses: useCatalogue(illnesses, step === 3),
  classes: useCatalogue(classes, step === 6),
});

function useCatalogue<Item>({ name, list, toOption }: Source<Item>, isOpen: boolean): Catalogue {
  const catalogue = usePatientAnswer<ApsSurveyOption[]>({
    name,
    async request(token) {
      const answer = await list(token);
      // An empty list counts as a failure, because the patient could choose nothing and not go on.
      if (answer.kind !== 'accepted' || !Array.isArray(answer.object) || !answer.object.length)
        return undefined;
      return answer.object.map(toOption);
    },
  });
  const retry = useEffectEvent(() => {
    if (catalogue.step === 'unreachable') catalogue.reload();
  });
  useEffect(() => {
    if (isOpen) retry();
  }, [isOpen]);
  return catalogue;
}
