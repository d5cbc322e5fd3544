import { useIsFocused } from '@react-navigation/native';
import { useEffect } from 'react';
import { useTranslation } from 'react-i18next';
import { Button } from '@/components/button/Button';
import { FilesPage } from '@/components/files/triage/FilesPage';
import { Link } from '@/components/link/Link';
import { useScreen } from '@/core/navigation';
import { triageTokenOf } from '@/flows/triage-files/slices';
import { useAppSelector } from '@/store';
import { logCustomEvent } from '@/store/analytics';
import { selectScheduled } from '@/store/slices/scheduled';

const texts = 'home:newScheduledAttendance.attachment';

/** Lets the patient add files to the appointment before it is booked. */
export default function ScheduleAttachment() {
  const { t } = useTranslation();
  const { navigation } = useScreen<'Attachment'>();
  const title = useAppSelector((state) => selectScheduled(state).attendanceData.professionalTypeLabel);
  const hasFiles = useAppSelector((state) => selectScheduled(state).attachments.length > 0);
  const triageToken = useAppSelector((state) => selectScheduled(state).triageToken);

  // `triageTokenOf` creates the triage that holds the files, if there is none. Only while this screen is in front: the
  // home screen deletes the token while this screen may still be closing, which would create a second triage.
  const isInFront = useIsFocused();
  useEffect(() => {
    if (isInFront && !triageToken) triageTokenOf('scheduled');
  }, [isInFront, triageToken]);

  const openContactData = (event: string) => () => {
    logCustomEvent(event);
    navigation.navigate('ContactData');
  };

  return (
    <FilesPage
      slice="scheduled"
      title={title}
      onBack={navigation.goBack}
      question={`${t(`${texts}.beforeSharing`)} (${t(`${texts}.required`)})`}
      footer={
        <>
          <Button
            title={t(`${texts}.saveAndContinue`)}
            disabled={!hasFiles}
            onPress={openContactData('Pac_Anexos_Continuar')}
            fullWidth
          />
          {!hasFiles && <Link label={t(`${texts}.skip`)} onPress={openContactData('Pac_Anexos_Pular')} />}
        </>
      }
    />
  );
}
