import { useState } from 'react';
import { useTranslation } from 'react-i18next';
import { Button } from '@/components/button/Button';
import { Card } from '@/components/page/Card';
import { Text } from '@/components/text/Text';
import type { WebOffice } from '@/core/api/partners';
import { handleOQPress } from '@/flows/web-office/handleOQPress';

/** This appointment is looked after in the brand's web office. */
export function OQGuidance({ office = 'register-to-partner' }: { office?: WebOffice }) {
  const { t } = useTranslation();
  const [isOpening, setIsOpening] = useState(false);

  async function openOffice() {
    setIsOpening(true);
    await handleOQPress({ office, opensIn: 'app' });
    setIsOpening(false);
  }

  return (
    <Card title={t('myAppointments:details.Guidance.Scheduled.orientation')}>
      <Text>{t('myAppointments:details.Guidance.Scheduled.redirectORQUILOPlatform')}</Text>
      <Button
        title={t('myAppointments:details.Guidance.Scheduled.goToORQUILO')}
        onPress={openOffice}
        busy={isOpening}
        fullWidth
      />
    </Card>
  );
}
