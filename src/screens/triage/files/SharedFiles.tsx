import { useTranslation } from 'react-i18next';
import { Button } from '@/components/button/Button';
import { Link } from '@/components/link/Link';
import { FilesPage } from '@/components/triage-files/FilesPage';
import { useAppSelector } from '@/store';
import { selectTriage } from '@/store/slices/triage';
import { useStepFrame } from '../shell/stepFrame';
import type { StepProps } from '../shell/types';

const texts = 'home:triage.sharedFiles';

/** The triage's step for exams, photos and other files. They are sent as soon as they are picked. */
export function SharedFiles({ nextStep, returnToResume, triageGlobalLoading }: StepProps) {
  const { t } = useTranslation();
  const { fromResume, attachments } = useAppSelector(selectTriage);
  return (
    <FilesPage
      {...useStepFrame()}
      record="triage"
      question={t(`${texts}.selectFiles`)}
      foot={
        fromResume ? (
          <Button
            title={t(`${texts}.saveAndBackToResume`)}
            disabled={triageGlobalLoading}
            onPress={returnToResume}
            fullWidth
          />
        ) : (
          <>
            <Button
              title={t(`${texts}.saveAndContinue`)}
              disabled={attachments.length === 0 || triageGlobalLoading}
              onPress={nextStep}
              fullWidth
            />
            <Link label={t(`${texts}.skip`)} disabled={triageGlobalLoading} onPress={nextStep} />
          </>
        )
      }
    />
  );
}
