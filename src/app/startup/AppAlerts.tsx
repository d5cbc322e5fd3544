import { useState } from 'react';
import { useTranslation } from 'react-i18next';
import { SimpleModal } from '@/components/modal/SimpleModal';
import { useIsCalled } from '@/core/navigation';
import { useConnectivityAlert } from './useConnectivityAlert';
import { usePermissionsAtStart } from './usePermissionsAtStart';

/** Messages that can appear on any screen, one at a time. None of them is shown during a call. */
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
