import { useTranslation } from 'react-i18next';
import { WebOfficeButton } from '@/components/appointment/WebOfficeButton';
import { Card } from '@/components/page/Card';
import { Text } from '@/components/text/Text';

/** Leads to the brand's web office, where the patient manages this appointment. */
export function OQGuidance() {
  const { t } = useTranslation();
  return (
    <Card title={t('myAppointments:details.Guidance.Scheduled.orientation')}>
      <Text>{t('myAppointments:details.Guidance.Scheduled.redirectORQUILOPlatform')}</Text>
      <WebOfficeButton title={t('myAppointments:details.Guidance.Scheduled.goToORQUILO')} />
    </Card>
  );
}
