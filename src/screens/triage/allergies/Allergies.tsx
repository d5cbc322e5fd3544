import { useTranslation } from 'react-i18next';
import { View } from 'react-native';
import { Button } from '@/components/button/Button';
import { FormPage } from '@/components/page/FormPage';
import { useStepFrame } from '@/components/page/stepFrame';
import { Choice } from '@/components/selection/Choice';
import { Text } from '@/components/text/Text';
import type { Answer, MedicationAllergyEntry } from '@/store/types';
import { MedicineField } from '../parts/MedicineField';
import { MedicineList } from '../parts/MedicineList';
import { Section } from '../parts/Section';
import { StepButtons } from '../parts/StepButtons';
import { StepLoading } from '../parts/StepLoading';
import type { MedicineSearch } from '../parts/useMedicineSearch';
import { usePrefill } from '../parts/usePrefill';
import type { StepProps } from '../shell/types';
import { allergyOptions } from './answers';
import { prefillAllergies } from './prefillAllergies';
import { useAllergies } from './useAllergies';

const texts = 'home:triage.allergies';

/** The triage's step for allergies. */
export function Allergies(props: StepProps) {
  const isReady = usePrefill('ALERGIAS_MEDICAMENTO', prefillAllergies);
  return isReady ? <Questions {...props} /> : <StepLoading />;
}

function Questions({ triageGlobalLoading, ...stepActions }: StepProps) {
  const { t } = useTranslation();
  const frame = useStepFrame();
  const { answers, medicines, isIncomplete, fromResume, isSaving, ...actions } = useAllergies(stepActions);
  const renderQuestion = (question: string, answer: Answer, onChosen: (answer: Answer) => void) => (
    <Section title={question}>
      <Choice label={question} options={allergyOptions()} value={answer.value} onChosen={onChosen} isRow />
    </Section>
  );

  return (
    <FormPage
      {...frame}
      isSending={isSaving}
      hasSections
      isFormNeeded={actions.search.hasAnswer}
      heading={t(`${texts}.hasAllergy`)}
      text={t(`${texts}.informMedications`)}
      footer={
        <StepButtons
          title={t(fromResume ? `${texts}.saveAndBack` : `${texts}.saveAndContinue`)}
          onSave={actions.save}
          isSaving={isSaving}
          isIncomplete={isIncomplete}
          isLocked={triageGlobalLoading}
        />
      }
      before={renderQuestion(
        t(`${texts}.addMedicationAllergy.hasAllergy`),
        answers.hasMedicationAllergy,
        actions.answer('hasMedicationAllergy'),
      )}
    >
      {answers.hasMedicationAllergy.value === 'SIM' && (
        <Medicines
          items={medicines}
          search={actions.search}
          onAdd={actions.handleAddMedicationAllergy}
          onRemove={actions.removeMedicine}
        />
      )}
      {renderQuestion(
        t(`${texts}.lodineOrContrastAllergy.hasAllergy`),
        answers.iodineOrContrastAllergy,
        actions.answer('iodineOrContrastAllergy'),
      )}
      {renderQuestion(
        t(`${texts}.SeafoodAllergy.hasAllergy`),
        answers.seafoodAllergy,
        actions.answer('seafoodAllergy'),
      )}
    </FormPage>
  );
}

type MedicinesProps = {
  items: MedicationAllergyEntry[];
  search: MedicineSearch;
  onAdd: () => void;
  onRemove: (entry: MedicationAllergyEntry) => void;
};

function Medicines({ items, search, onAdd, onRemove }: MedicinesProps) {
  const { t } = useTranslation();
  return (
    <>
      <View style={{ gap: 12 }}>
        <Text>{t(`${texts}.addMedicationAllergy.medicationAllergy`)}</Text>
        <MedicineField
          label={t(`${texts}.addMedicationAllergy.medication`)}
          placeholder={t(`${texts}.addMedicationAllergy.medicationExample`)}
          search={search}
        />
        <Button
          title={t(`${texts}.addMedicationAllergy.inform`)}
          disabled={search.suggestions.length > 0 || !search.picked?.nome}
          onPress={onAdd}
          outline
          fullWidth
        />
      </View>
      <Section title={t(`${texts}.medicationAllergyList.informedMedications`)}>
        {items.length > 0 ? (
          <MedicineList items={items} nameOf={({ nome }) => nome ?? ''} onRemove={onRemove} />
        ) : (
          <Text quiet>{t(`${texts}.medicationAllergyList.noMedications`)}</Text>
        )}
      </Section>
    </>
  );
}
