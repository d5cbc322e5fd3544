import { useHasBeenTrue } from 'kairu-app-components/shared';
import { useState } from 'react';
import { useTranslation } from 'react-i18next';
import { DailyMedicine } from '@/assets/drawings/triage';
import { Button } from '@/components/button/Button';
import { FormPage } from '@/components/page/FormPage';
import { IllustratedQuestion } from '@/components/page/IllustratedQuestion';
import { Loaded } from '@/components/page/Loaded';
import { useStepFrame } from '@/components/page/stepFrame';
import { ChipList } from '@/components/selection/ChipList';
import { Text } from '@/components/text/Text';
import { searchIllnesses } from '@/core/api/health';
import { ChipSection } from '../parts/ChipSection';
import { MedicineList } from '../parts/MedicineList';
import { SearchSheet, type SearchTexts } from '../parts/SearchSheet';
import { Section } from '../parts/Section';
import { StepButtons } from '../parts/StepButtons';
import { StepLoading } from '../parts/StepLoading';
import { usePrefill } from '../parts/usePrefill';
import type { StepProps } from '../shell/types';
import { AddMedications } from './AddMedications';
import { prefillHealth } from './prefillHealth';
import { useHealthHistory } from './useHealthHistory';

const texts = 'home:triage.healthHistory';

const searchTexts: SearchTexts = {
  title: `${texts}.searchIllnessesModal.informHealthProblem`,
  explanation: `${texts}.searchIllnessesModal.searchHealthProblem`,
  label: `${texts}.searchIllnessesModal.healthProblem`,
  placeholder: `${texts}.searchIllnessesModal.placeholder`,
  nothing: `${texts}.searchIllnessesModal.noHealthProblemFound`,
  confirm: `${texts}.searchIllnessesModal.title`,
  cancel: `${texts}.searchIllnessesModal.label`,
};

/** The triage's step for chronic illnesses and daily medicines. */
export function HealthHistory(props: StepProps) {
  const isReady = usePrefill('DOENCAS_CRONICAS_MEDICAMENTOS', prefillHealth);
  return isReady ? <Health {...props} /> : <StepLoading />;
}

function Health({ triageGlobalLoading, ...stepActions }: StepProps) {
  const { t } = useTranslation();
  const frame = useStepFrame();
  const { illnesses, medications, shown, catalogue, fromResume, isSaving, ...actions } =
    useHealthHistory(stepActions);
  const [hasProblems, setHasProblems] = useState(false);
  const [isSearching, setIsSearching] = useState(false);
  // The lists stay open after the patient has removed the last entry. The opening question does not return.
  const isListShown = useHasBeenTrue(hasProblems || illnesses.length > 0 || medications.length > 0);

  if (!isListShown) {
    return (
      <IllustratedQuestion question={t(`${texts}.healthProblems.hasProblems`)} drawing={<DailyMedicine />}>
        <Button
          title={t(`${texts}.healthProblems.yes`)}
          disabled={isSaving}
          onPress={() => setHasProblems(true)}
          outline
          fullWidth
        />
        <Button
          title={t(`${texts}.healthProblems.no`)}
          busy={isSaving}
          onPress={fromResume ? actions.save : stepActions.nextStep}
          outline
          fullWidth
        />
      </IllustratedQuestion>
    );
  }

  const question = t(`${texts}.illnessesList.healthProblems`);
  return (
    <>
      <FormPage
        {...frame}
        isSending={isSaving}
        hasSections
        isFormNeeded={actions.search.hasAnswer}
        heading={question}
        text={t(`${texts}.illnessesList.informMedications`)}
        footer={
          <StepButtons
            title={t(fromResume ? `${texts}.saveAndBack` : `${texts}.saveAndContinue`)}
            onSave={actions.save}
            isSaving={isSaving}
            isLocked={triageGlobalLoading}
            skip={fromResume ? undefined : { label: t(`${texts}.skip`), onPress: stepActions.nextStep }}
          />
        }
        before={
          <ChipSection
            action={t(`${texts}.illnessesList.searchHealthProblems`)}
            onSearch={() => setIsSearching(true)}
            explanation={t(`${texts}.illnessesList.searchMoreHealthProblems`)}
          >
            {shown.length > 0 ? (
              <ChipList label={question} items={shown} chosen={illnesses} onToggle={actions.toggle} />
            ) : (
              <Loaded from={catalogue}>{() => null}</Loaded>
            )}
          </ChipSection>
        }
      >
        <Section title={t(`${texts}.addMedications.medicationDailyDose`)}>
          <AddMedications {...actions} />
        </Section>
        <Section title={t(`${texts}.medicationsList.informedMedications`)}>
          {medications.length > 0 ? (
            <MedicineList
              items={medications}
              nameOf={({ amount, nome }) => [amount, nome].filter(Boolean).join(' / ')}
              onRemove={actions.removeMedication}
            />
          ) : (
            <Text quiet>{t(`${texts}.medicationsList.noMedications`)}</Text>
          )}
        </Section>
      </FormPage>
      <SearchSheet
        isVisible={isSearching}
        texts={searchTexts}
        find={searchIllnesses}
        onPicked={actions.addIllnesses}
        closeModal={() => setIsSearching(false)}
      />
    </>
  );
}
