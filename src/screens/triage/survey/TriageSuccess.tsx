import { useEffect } from 'react';
import { useTranslation } from 'react-i18next';
import { TriageClipboard } from '@/assets/drawings/triage';
import { Button } from '@/components/button/Button';
import { Notice } from '@/components/page/Notice';
import { Page } from '@/components/page/Page';
import { preventGoBack, useScreen } from '@/core/navigation';

const texts = 'home:triage.triageSuccess';

/** Confirms that the triage has been sent. The patient now waits for the professional. */
export default function TriageSuccess() {
  const { t } = useTranslation();
  const { navigation } = useScreen<'TriageSuccess'>();
  useEffect(() => preventGoBack(navigation), [navigation]);
  return (
    <Page
      title={t(`${texts}.labelTriage`)}
      footer={
        <Button
          title={t(`${texts}.labelNext`)}
          onPress={() =>
            navigation.navigate('AppointmentGuide', { fromWaitingRoom: true, way: 'waitingRoom' })
          }
          fullWidth
        />
      }
    >
      <Notice
        drawing={<TriageClipboard />}
        title={t(`${texts}.triageSuccess`)}
        text={t(`${texts}.waitingAppointment`)}
      />
    </Page>
  );
}
