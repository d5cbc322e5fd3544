import { useMemo, useState } from 'react';
import { useTranslation } from 'react-i18next';
import { Text } from '@/components/text/Text';
import type { ApsSurveyOption } from '@/core/api/types';
import { withoutNumber } from './answers';
import { FilterSelector } from './FilterSelector';
import { offeredOccupations, searchable } from './offers';

type Props = {
  catalogue: readonly ApsSurveyOption[];
  chosen?: ApsSurveyOption;
  onToggle: (option: ApsSurveyOption) => void;
};

/** The occupation of the patient, to be found by typing. */
export function Occupation({ catalogue, chosen, onToggle }: Props) {
  const { t } = useTranslation();
  const [text, setText] = useState('');
  // React Compiler would prepare the whole catalogue again for each typed letter.
  const occupations = useMemo(() => searchable(catalogue), [catalogue]);
  const options = offeredOccupations(occupations, text, chosen);
  return (
    <FilterSelector
      label={t('home:apsSurvey.profession')}
      placeholder={t('home:apsSurvey.apsSurveySteps.filterSelector.typeYourProfession')}
      filterValue={text}
      setFilterValue={setText}
      options={options}
      chosen={chosen ? [chosen] : []}
      onToggle={onToggle}
      formatLabel={withoutNumber}
    >
      {text !== '' && options.length === 0 && (
        <Text role="status" quiet>
          {t('controls:noOccupationFound')}
        </Text>
      )}
    </FilterSelector>
  );
}
