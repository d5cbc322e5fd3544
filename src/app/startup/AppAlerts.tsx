import { useState } from 'react';
import { useTranslation } from 'react-i18next';
import { SimpleModal } from '@/components/modal/SimpleModal';
import { useConnectivityAlert } from './useConnectivityAlert';
import { usePermissionsAtStart } from './usePermissionsAtStart';

/** What the app has to say wherever the patient is, one thing at a time. */
export function AppAlerts() {
  const { t } = useTranslation();
  const [isBlocked, setIsBlocked] = useState(false);
  usePermissionsAtStart(() => setIsBlocked(true));
  const { isLost, close } = useConnectivityAlert();
  return (
    <>
      <SimpleModal
        modalVisible={isBlocked}
        modalMessage={t('others:app.attention')}
        subtitle={t('others:app.allowPermission')}
        onPress={() => setIsBlocked(false)}
      />
      <SimpleModal
        modalVisible={isLost && !isBlocked}
        modalMessage={t('others:app.attention')}
        subtitle={t('others:app.noConnection')}
        onPress={close}
      />
    </>
  );
}
