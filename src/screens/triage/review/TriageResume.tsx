import { useEffect, useState } from 'react';
import { useTranslation } from 'react-i18next';
import { View } from 'react-native';
import { Button } from '@/components/button/Button';
import { Page } from '@/components/page/Page';
import { useStepFrame } from '@/components/page/stepFrame';
import { saveUnsavedSections } from '@/flows/triage/saveSection';
import { useAppDispatch, useAppSelector } from '@/store';
import { selectTriage, storeResume } from '@/store/slices/triage';
import { Step1, Step2, Step3, Step4, Step5 } from './cards';

type Props = { editStep: (step: number) => void; nextStep: () => void; triageGlobalLoading: boolean };

const texts = 'home:triage.resume';

/** Shows all answers of the triage before the patient sends them to the professional. */
export function TriageResume({ editStep, nextStep, triageGlobalLoading }: Props) {
  const { t } = useTranslation();
  const dispatch = useAppDispatch();
  const triage = useAppSelector(selectTriage);
  const [isSaving, setIsSaving] = useState(false);

  useEffect(() => void dispatch(storeResume(true)), [dispatch]);

  /** Saves the sections that the platform does not have yet: a patient can pass a step without saving it. */
  async function handleSendTriage() {
    setIsSaving(true);
    const isSaved = await saveUnsavedSections();
    setIsSaving(false);
    if (isSaved) nextStep();
  }

  const lacksMedicine =
    triage.hasMedicationAllergy.value?.toUpperCase() === 'SIM' && triage.medicationAllergies.length === 0;

  return (
    <Page
      {...useStepFrame()}
      isSending={isSaving}
      background="light"
      heading={t(`${texts}.verifyTriageData`)}
      text={t(`${texts}.editInformation`)}
      footer={
        <Button
          title={t(`${texts}.sendTriage`)}
          busy={isSaving}
          disabled={triageGlobalLoading || lacksMedicine}
          onPress={handleSendTriage}
          fullWidth
        />
      }
    >
      <View style={{ gap: 16 }}>
        <Step1 handleEditStep={() => editStep(1)} />
        <Step2 {...triage} handleEditStep={() => editStep(2)} />
        <Step3 {...triage} handleEditStep={() => editStep(3)} />
        <Step4 {...triage} handleEditStep={() => editStep(4)} />
        <Step5 handleEditStep={() => editStep(5)} />
      </View>
    </Page>
  );
}
