import { useTranslation } from 'react-i18next';
import { AttachmentListTriage } from '@/components/files/triage/AttachmentListTriage';
import { Fact } from '@/components/page/Fact';
import { Pills } from '@/components/selection/ChipList';
import { RadioButton } from '@/components/selection/RadioButton';
import { Text } from '@/components/text/Text';
import { useColors } from '@/core/theme';
import { useAppSelector } from '@/store';
import { selectTriage, type TriageState } from '@/store/slices/triage';
import type { Answer } from '@/store/types';
import { MedicineList } from '../parts/MedicineList';
import { ReviewCard, Subtitle } from './ReviewCard';
import { reviewAddress } from './reviewAddress';

type CardProps<Shown extends keyof TriageState = never> = { handleEditStep: () => void } & Pick<
  TriageState,
  Shown
>;

const texts = 'home:triage.resume';

export function Step1({ handleEditStep }: CardProps) {
  const { t } = useTranslation();
  const data = useAppSelector((state) => selectTriage(state).userData);
  return (
    <ReviewCard title={t(`${texts}.step1.yourData`)} handleEditStep={handleEditStep}>
      <Fact name={t(`${texts}.step1.address`)} value={reviewAddress(data) ?? t(`${texts}.step1.noAddress`)} />
      <Fact name={t(`${texts}.step1.phone`)} value={data.celular} />
      <Fact name={t(`${texts}.step1.email`)} value={data.email} />
    </ReviewCard>
  );
}

type Symptoms = CardProps<'symptoms' | 'strongSymptoms' | 'symptomsIntensity'>;

export function Step2({ symptoms, strongSymptoms, symptomsIntensity, handleEditStep }: Symptoms) {
  const { t } = useTranslation();
  return (
    <ReviewCard title={t(`${texts}.step2.symptoms`)} handleEditStep={handleEditStep}>
      {symptoms.length > 0 ? (
        <Pills items={symptoms} />
      ) : (
        <Text quiet>{t(`${texts}.step2.noInformedSymptoms`)}</Text>
      )}
      {strongSymptoms.length > 0 && (
        <>
          <Subtitle text={t(`${texts}.step2.symptomsBotherMost`)} />
          <Pills items={strongSymptoms} />
        </>
      )}
      {Boolean(symptomsIntensity.value) && (
        <>
          <Subtitle text={t(`${texts}.step2.symptomIntensity`)} />
          <Pills items={[{ id: 0, descricao: symptomsIntensity.label }]} />
        </>
      )}
    </ReviewCard>
  );
}

export function Step3({ illnesses, medications, handleEditStep }: CardProps<'illnesses' | 'medications'>) {
  const { t } = useTranslation();
  return (
    <ReviewCard title={t(`${texts}.step3.healthHistory`)} handleEditStep={handleEditStep}>
      {illnesses.length > 0 ? (
        <Pills items={illnesses} />
      ) : (
        <Text quiet>{t(`${texts}.step3.noInformedHealthProblems`)}</Text>
      )}
      {medications.length > 0 && (
        <>
          <Subtitle text={t(`${texts}.step3.medicationsUsed`)} />
          <MedicineList
            items={medications}
            nameOf={({ amount, nome }) => [amount, nome].filter(Boolean).join(' - ')}
          />
        </>
      )}
    </ReviewCard>
  );
}

type Allergies = CardProps<
  'hasMedicationAllergy' | 'iodineOrContrastAllergy' | 'seafoodAllergy' | 'medicationAllergies'
>;

export function Step4({ handleEditStep, medicationAllergies, ...answers }: Allergies) {
  const { t } = useTranslation();
  return (
    <ReviewCard title={t(`${texts}.step4.allergy`)} handleEditStep={handleEditStep}>
      <ReadOnlyAnswer
        question={t(`${texts}.step4.allergyMedication`)}
        answer={answers.hasMedicationAllergy}
      />
      {answers.hasMedicationAllergy.value === 'SIM' && (
        <>
          <Subtitle text={t(`${texts}.step4.allergyMedicationYes`)} />
          <MedicineList items={medicationAllergies} nameOf={({ nome }) => nome ?? ''} />
        </>
      )}
      <ReadOnlyAnswer
        question={t(`${texts}.step4.allergyOrIodine`)}
        answer={answers.iodineOrContrastAllergy}
      />
      <ReadOnlyAnswer question={t(`${texts}.step4.seafoodAllergy`)} answer={answers.seafoodAllergy} />
    </ReviewCard>
  );
}

function ReadOnlyAnswer({ question, answer }: { question: string; answer: Answer }) {
  const { t } = useTranslation();
  const colors = useColors();
  const options = [
    { label: t(`${texts}.step4.yes`), value: 'SIM' },
    { label: t(`${texts}.step4.not`), value: 'NAO' },
    { label: t(`${texts}.step4.iDontKnow`), value: 'NAO_SEI' },
  ];
  return (
    <>
      <Subtitle text={question} />
      <RadioButton
        disabled
        label={question}
        data={options}
        initial={options.findIndex(({ value }) => value === answer.value) + 1}
        selectedRadio={() => {}}
        color={colors.primary[300]}
        containerStyle={{ maxWidth: '100%', marginTop: 0 }}
        innerContainerStyle={{ flexDirection: 'row', gap: 8, marginVertical: 0 }}
        textStyle={{ minHeight: 0 }}
      />
    </>
  );
}

export function Step5({ handleEditStep }: CardProps) {
  const { t } = useTranslation();
  const hasFiles = useAppSelector((state) => selectTriage(state).attachments.length > 0);
  return (
    <ReviewCard title={t(`${texts}.step5.sharedFiles`)} handleEditStep={handleEditStep}>
      {hasFiles ? (
        <AttachmentListTriage showTitle={false} hideDelete />
      ) : (
        <Text quiet>{t(`${texts}.step5.noSharedFiles`)}</Text>
      )}
    </ReviewCard>
  );
}
