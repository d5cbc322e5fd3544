import { useTranslation } from 'react-i18next';
import { View } from 'react-native';
import { FailedSearch } from '@/components/inputfield/FailedSearch';
import { Loaded } from '@/components/page/Loaded';
import { Reveal } from '@/components/page/Reveal';
import { searchIllnesses } from '@/core/api/health';
import { useSearch } from '@/flows/search/useSearch';
import { type Illness, no, toggleIllness, withFollowUp, withoutNoneOption } from './answers';
import { FilterSelector } from './FilterSelector';
import { FollowUps } from './FollowUps';
import { minSearchLength, offeredIllnesses } from './offers';
import { type Catalogue, illnessOption } from './useCatalogues';

type Props = {
  catalogue: Catalogue;
  chosen?: Illness[];
  onChange: (illnesses: Illness[] | undefined) => void;
};

/** The illnesses of the patient, and whether each is being treated. */
export function Illnesses({ catalogue, chosen, onChange }: Props) {
  const { t } = useTranslation();
  const search = useSearch({ find: searchIllnesses, shortest: minSearchLength });
  const illnesses = withoutNoneOption(chosen);
  return (
    <View style={{ gap: 24 }}>
      <FilterSelector
        label={t('home:apsSurvey.diseases')}
        placeholder={t('home:apsSurvey.apsSurveySteps.filterSelector.typeSomeDisease')}
        filterValue={search.text}
        // An empty field also clears the results, so that the next search does not begin with old ones.
        setFilterValue={(text) => (text ? search.search(text) : search.clear())}
        options={offeredIllnesses({
          none: { label: t('home:apsSurvey.dontHave'), value: no },
          catalogue: catalogue.value,
          text: search.text,
          found: search.found.map(illnessOption),
          chosen,
        })}
        chosen={chosen ?? []}
        onToggle={(option) => onChange(toggleIllness(chosen, option))}
        isSearching={search.isSearching}
      >
        {search.isUnreachable && <FailedSearch onRetry={search.tryAgain} />}
      </FilterSelector>
      <Reveal of={illnesses.length}>
        {illnesses.length > 0 && (
          <FollowUps
            illnesses={illnesses}
            onAnswer={(illness, followUp) => onChange(withFollowUp(chosen, illness, followUp))}
          />
        )}
      </Reveal>
      {/* Shows only a loader, or a retry after a failure. The options of the catalogue are among those above. */}
      {!catalogue.value && !search.isUnreachable && (
        <Loaded from={catalogue} isPart>
          {() => null}
        </Loaded>
      )}
    </View>
  );
}
