import { useTranslation } from 'react-i18next';
import { Card } from '@/components/page/Card';
import { Text } from '@/components/text/Text';

/** The advice that the professional wrote after the consultation. */
export function ProfessionalGuidance({ text }: { text?: string }) {
  const { t } = useTranslation();
  return (
    <Card title={t('myAppointments:details.Guidance.Finished.professionalGuidance')}>
      <Text quiet={!text}>{text || t('myAppointments:details.Guidance.Finished.noGuidanceHere')}</Text>
    </Card>
  );
}
