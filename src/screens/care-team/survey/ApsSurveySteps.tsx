import { useTranslation } from 'react-i18next';
import { Loaded } from '@/components/page/Loaded';
import { Picker } from '@/components/selection/Picker';
import type { Id } from '@/core/api/types';
import { ApsSurveyRating } from './ApsSurveyRating';
import { type Answers, no, type Progress, toggleOption, yes } from './answers';
import { Illnesses } from './Illnesses';
import { Occupation } from './Occupation';
import { Selector } from './Selector';
import type { Catalogue } from './useCatalogues';

type Props = Progress & {
  occupations: Catalogue;
  illnesses: Catalogue;
  classes: Catalogue;
  answer: (changes: Partial<Answers>) => void;
  /**
   * Called with true when the patient takes the knob of the rating, and with false when they let go. The page must
   * not scroll in between.
   */
  setMoving: (isMoving: boolean) => void;
};

/** The fields of the current question. */
export function ApsSurveySteps({ step, answers, answer, setMoving, ...catalogues }: Props) {
  const { t } = useTranslation();
  const { profession, physicalActivity, disease, smoke, ratingMentalHealth, physicalHealth } = answers;

  switch (step) {
    case 1:
      return (
        <Loaded from={catalogues.occupations}>
          {(catalogue) => (
            <Occupation
              catalogue={catalogue}
              chosen={profession}
              onToggle={(option) => answer({ profession: toggleOption(profession, option) })}
            />
          )}
        </Loaded>
      );
    case 2:
      return (
        <Selector
          label={t('home:apsSurvey.physicalActivity')}
          options={[
            { label: t('home:apsSurvey.yesIdo'), value: yes },
            { label: t('home:apsSurvey.someTimes'), value: 'as_vezes' },
            { label: t('home:apsSurvey.notIdont'), value: no },
          ]}
          chosen={physicalActivity}
          onToggle={(option) => answer({ physicalActivity: toggleOption(physicalActivity, option) })}
        />
      );
    case 3:
      return (
        <Illnesses
          catalogue={catalogues.illnesses}
          chosen={disease}
          onChange={(illnesses) => answer({ disease: illnesses })}
        />
      );
    case 4:
      return (
        <Selector
          label={t('home:apsSurvey.youSmoke')}
          options={[
            { label: t('home:apsSurvey.notSmoke'), value: no },
            { label: t('home:apsSurvey.yesSmoke'), value: yes },
          ]}
          chosen={smoke}
          onToggle={(option) => answer({ smoke: toggleOption(smoke, option) })}
          followUp={
            smoke?.value === yes && {
              title: t('home:apsSurvey.apsSurveySteps.selector.youWant'),
              options: [
                { label: t('home:apsSurvey.yesWant'), value: yes },
                { label: t('home:apsSurvey.dontHave'), value: no },
              ],
              chosen: smoke.quit === undefined ? undefined : smoke.quit ? yes : no,
              onChoose: (value) => answer({ smoke: { ...smoke, quit: value === yes } }),
            }
          }
        />
      );
    case 5:
      return (
        <ApsSurveyRating
          rate={ratingMentalHealth ?? 3}
          setRate={(rate) => answer({ ratingMentalHealth: rate })}
          setMoving={setMoving}
        />
      );
    default:
      return (
        <Loaded from={catalogues.classes}>
          {(catalogue) => (
            <Picker<Id>
              label={t('home:apsSurvey.physicalHealth')}
              options={catalogue}
              value={physicalHealth?.value ?? ''}
              onValueSelected={(value) =>
                answer({ physicalHealth: catalogue.find((option) => option.value === value) })
              }
            />
          )}
        </Loaded>
      );
  }
}
