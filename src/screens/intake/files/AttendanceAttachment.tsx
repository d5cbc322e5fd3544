import { useEffect } from 'react';
import { useTranslation } from 'react-i18next';
import { View } from 'react-native';
import { Button } from '@/components/button/Button';
import { AttachmentList } from '@/components/files/consultation/AttachmentList';
import { ButtonAttachment } from '@/components/files/consultation/ButtonAttachment';
import { LimitExceededModal } from '@/components/limit-exceeded-modal/LimitExceededModal';
import { OverlayLoader } from '@/components/loader/OverlayLoader';
import { Page } from '@/components/page/Page';
import { Question } from '@/components/page/Question';
import { ProgressStatus } from '@/components/progress-status/ProgressStatus';
import { Text } from '@/components/text/Text';
import { useScreen } from '@/core/navigation';
import { useColors } from '@/core/theme';
import { belongsTo, nextConsultation } from '@/flows/consultation-files/consultationFiles';
import { useAppDispatch, useAppSelector } from '@/store';
import { selectGreetingName } from '@/store/patientName';
import { selectAttachments } from '@/store/slices/attachments';
import { selectClinicToken } from '@/store/slices/chosenClinic';
import { getClinicConfig, selectClinicData } from '@/store/slices/clinicConfig';
import { FreeAttendanceModal } from './FreeAttendanceModal';
import { PhoneSheet } from './PhoneSheet';
import { useQueueEntry } from './useQueueEntry';

const texts = 'home:attendanceAttachment';

/** The last step before the queue: asks for files that the professional should see. */
export default function AttendanceAttachment() {
  const { t } = useTranslation();
  const { secondary } = useColors();
  const dispatch = useAppDispatch();
  const { params } = useScreen<'AttendanceAttachment'>();
  const name = useAppSelector(selectGreetingName);
  const token = useAppSelector(selectClinicToken);
  const takesPayment = useAppSelector(
    (state) => selectClinicData(state)?.flagPermiteConsultaParticular === true,
  );
  const hasFiles = useAppSelector((state) => selectAttachments(state).some(belongsTo(nextConsultation)));
  const { step, goFoward, phoneSheet, freeNotice, limitSheet } = useQueueEntry();

  useEffect(() => {
    dispatch(getClinicConfig(token));
  }, [dispatch, token]);

  // If the clinic takes payment, the checkout may follow as one more step.
  const progress = takesPayment ? 85 : 99;
  const isBusy = step === 'checking' || step === 'entering' || step === 'entered';
  return (
    <>
      <Page
        title={params.paymentData.professionalTypeLabel}
        progress={<ProgressStatus percentage step={progress} progress={`${progress}%`} chevron />}
        isSending={isBusy}
        footer={
          <Button
            title={t(hasFiles ? `${texts}.continue` : `${texts}.dontHaveFiles`)}
            busy={isBusy}
            onPress={goFoward}
            fullWidth
          />
        }
      >
        <View style={{ gap: 8 }}>
          <Text face="bold" style={{ color: secondary[400] }}>
            {t(`${texts}.attached`)}
          </Text>
          <Question heading={`${name}${t(`${texts}.attachedToSend`)}`} text={t(`${texts}.attachedType`)} />
        </View>
        <ButtonAttachment
          consultation={nextConsultation}
          title={t(hasFiles ? `${texts}.attachMoreFiles` : `${texts}.attachFiles`)}
        />
        <AttachmentList consultation={nextConsultation} />
      </Page>
      <PhoneSheet {...phoneSheet} />
      <FreeAttendanceModal {...freeNotice} />
      <LimitExceededModal {...limitSheet} />
      <OverlayLoader loading={step === 'entering'} />
    </>
  );
}
