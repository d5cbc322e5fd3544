import { useState } from 'react';
import { useTranslation } from 'react-i18next';
import { SimpleModal } from '@/components/modal/SimpleModal';
import { useIsCalled } from '../queue/inFront';
import { useConnectivityAlert } from './useConnectivityAlert';
import { usePermissionsAtStart } from './usePermissionsAtStart';

/** What the app has to say wherever the patient is, one thing at a time. A call goes before all of it. */
export function AppAlerts() {
  const { t } = useTranslation();
  const [isBlocked, setIsBlocked] = useState(false);
  usePermissionsAtStart(() => setIsBlocked(true));
  const { isLost, close } = useConnectivityAlert();
  const isCalled = useIsCalled();
  return (
    <>
      <SimpleModal
        modalVisible={isBlocked && !isCalled}
        modalMessage={t('others:app.attention')}
        subtitle={t('others:app.allowPermission')}
        onPress={() => setIsBlocked(false)}
      />
      <SimpleModal
        modalVisible={isLost && !isBlocked && !isCalled}
        modalMessage={t('others:app.attention')}
        subtitle={t('others:app.noConnection')}
        onPress={close}
      />
    </>
  );
}
