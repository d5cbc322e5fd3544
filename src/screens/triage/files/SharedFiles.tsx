import { useTranslation } from 'react-i18next';
import { FilesPage } from '@/components/files/triage/FilesPage';
import { useStepFrame } from '@/components/page/stepFrame';
import { useAppSelector } from '@/store';
import { selectTriage } from '@/store/slices/triage';
import { StepButtons } from '../parts/StepButtons';
import type { StepProps } from '../shell/types';

const texts = 'home:triage.sharedFiles';

/** The triage's step for exams, photos and other files. They are sent as soon as they are picked. */
export function SharedFiles({ nextStep, returnToResume, triageGlobalLoading }: StepProps) {
  const { t } = useTranslation();
  const { fromResume, attachments } = useAppSelector(selectTriage);
  return (
    <FilesPage
      {...useStepFrame()}
      slice="triage"
      question={t(`${texts}.selectFiles`)}
      footer={
        <StepButtons
          title={t(fromResume ? `${texts}.saveAndBackToResume` : `${texts}.saveAndContinue`)}
          onSave={fromResume ? returnToResume : nextStep}
          isIncomplete={!fromResume && attachments.length === 0}
          isLocked={triageGlobalLoading}
          skip={fromResume ? undefined : { label: t(`${texts}.skip`), onPress: nextStep }}
        />
      }
    />
  );
}
