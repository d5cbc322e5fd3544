import { useTranslation } from 'react-i18next';
import { Button } from '@/components/button/Button';
import { CancelTriageModal } from '@/components/cancel-triage-modal/CancelTriageModal';
import { Card } from '@/components/page/Card';
import { IconLine } from '@/components/page/IconLine';
import { Page } from '@/components/page/Page';
import { Pictured } from '@/components/page/Pictured';
import { SpecialistPortrait } from '@/components/professional-types/specialistAssets';
import { Text } from '@/components/text/Text';
import { TokenNotice } from '@/components/token-notice/TokenNotice';
import { useScreen } from '@/core/navigation';
import { useAppSelector } from '@/store';
import { selectTriage } from '@/store/slices/triage';
import { useConfirmation } from './useConfirmation';

const texts = 'home:confirmationAttendance';

/** The summary of the consultation, with the button that puts the patient into the queue. */
export default function ConfirmationAttendance() {
  const { t } = useTranslation();
  const { params } = useScreen<'ConfirmationAttendance'>();
  const { step, handleConfirm, handleBack, leaveQuestion } = useConfirmation();
  const { professionalTypeId, professionalTypeLabel } = useAppSelector(
    (state) => selectTriage(state).attendanceData,
  );
  const isForQueue = params.fromTriage || params.isImmediate;

  return (
    <>
      <Page
        background="light"
        title={t(`${texts}.summary`)}
        onBack={handleBack}
        heading={t(isForQueue ? `${texts}.confirmQuery` : `${texts}.confirmSchedule`)}
        text={t(`${texts}.checkDetails`)}
        hasVersion={false}
        footer={
          <Button title={t(`${texts}.confirm`)} busy={step !== 'ready'} onPress={handleConfirm} fullWidth />
        }
      >
        <Card>
          <Pictured
            picture={
              <SpecialistPortrait id={professionalTypeId ?? params.attendanceData?.professionalTypeId} />
            }
          >
            <Text quiet>{t(`${texts}.queryWith`)}</Text>
            <Text face="bold" size="subtitle">
              {professionalTypeLabel ?? params.attendanceData?.professionalId}
            </Text>
          </Pictured>
          {!isForQueue && <IconLine icon="clock" text={t(`${texts}.imediateQuery`)} />}
        </Card>
        {isForQueue ? (
          <Text quiet>
            {t(`${texts}.youCan`)} <Text face="bold">{t(`${texts}.cancel`)}</Text> {t(`${texts}.theQuery`)}{' '}
            <Text face="bold">{t(`${texts}.madeNew`)}</Text> {t(`${texts}.allTime`)}
          </Text>
        ) : (
          <Text quiet>{t(`${texts}.youCanReschedule`)}</Text>
        )}
        <TokenNotice
          text={t('home:triage.confirmAttendance.mainText')}
          action={t('home:triage.confirmAttendance.buttonText')}
        />
      </Page>
      <CancelTriageModal {...leaveQuestion} />
    </>
  );
}
