import { useTranslation } from 'react-i18next';
import { Button } from '@/components/button/Button';
import { SimpleModal } from '@/components/modal/SimpleModal';
import { Card } from '@/components/page/Card';
import { IconLine } from '@/components/page/IconLine';
import { Page } from '@/components/page/Page';
import { Text } from '@/components/text/Text';
import { useScreen } from '@/core/navigation';
import { useAppSelector } from '@/store';
import { selectClinicData } from '@/store/slices/clinicConfig';
import { selectScheduled } from '@/store/slices/scheduled';
import { BookedProfessional, BookedTime } from '../parts/BookingFacts';
import { useConfirmation } from './useConfirmation';

const texts = 'home:newScheduledAttendance.confirmation';

/** Shows the appointment before it is booked or rescheduled. */
export default function ScheduleConfirmation() {
  const { t } = useTranslation();
  const { navigation } = useScreen<'Confirmation'>();
  const { attendanceData, paymentData } = useAppSelector(selectScheduled);
  const { cnu, hasPayment, professionalTypeLabel } = attendanceData;
  const { step, reason, goForward, close } = useConfirmation();

  return (
    <>
      <Page
        background="light"
        title={professionalTypeLabel}
        onBack={navigation.goBack}
        heading={t(`${texts}.confirmAttendance`)}
        text={t(`${texts}.checkAttendanceDetails`)}
        footer={
          <Button title={t(`${texts}.confirm`)} onPress={goForward} busy={step === 'sending'} fullWidth />
        }
      >
        <Card>
          <BookedProfessional />
          <BookedTime />
          {cnu && (
            <IconLine
              icon="card"
              text={[t(`${texts}.healthInsurance`), cnu.convenio?.name, cnu.numeroCartao?.slice(-4)]
                .filter(Boolean)
                .join(' ')}
            />
          )}
          {hasPayment && (
            <IconLine
              icon="card"
              text={`${t(`${texts}.youWillPay`)} ${t(`${texts}.currency`)} ${paymentData.price}`}
            />
          )}
        </Card>
        <CancellationNotice />
      </Page>
      <SimpleModal
        modalVisible={step === 'failed'}
        modalMessage={t('components:scheduleComponent.attention')}
        subtitle={reason}
        onPress={close}
      />
    </>
  );
}

/** Says until when the patient can reschedule or cancel the appointment. */
function CancellationNotice() {
  const { t } = useTranslation();
  const hours = useAppSelector((state) => selectClinicData(state)?.minimoHorasCancelamento);
  if (hours === 0) return null;
  return (
    <Text quiet size="small">
      {hours === undefined
        ? t(`${texts}.youMayReschedule`)
        : `${t('home:triage.payment.detailsBox.canReschedule')} ${hours}${t('home:triage.payment.detailsBox.advance')}`}
    </Text>
  );
}
