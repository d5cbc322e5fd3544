import { useSyncExternalStore } from 'react';
import { useTranslation } from 'react-i18next';
import { View } from 'react-native';
import { Icon } from '@/assets/kit/Icon';
import { navigate, navigationRef } from '@/core/navigation';
import { useColors } from '@/core/theme';
import { Button } from '../button/Button';
import { Link } from '../link/Link';
import { Sheet } from '../page/Sheet';
import { Text } from '../text/Text';

type Props = { showConnectModal: boolean; closeConnectModal: () => void };

const texts = 'home:labExams.connectModal';

const subscribeToRoutes = (onChange: () => void) => navigationRef.addListener('state', onChange);

/** Whether the tabs of the home screen are on top. */
function isShellOnTop() {
  const home = navigationRef.isReady() ? navigationRef.getRootState()?.routes.at(-1) : undefined;
  return (home?.state?.routes.at(-1)?.name ?? 'BottomTabs') === 'BottomTabs';
}

/** Invites the patient to connect their laboratories, so that the app shows all results. */
export function ConnectModal({ showConnectModal, closeConnectModal }: Props) {
  const { t } = useTranslation();
  const colors = useColors();
  const isOnTop = useSyncExternalStore(subscribeToRoutes, isShellOnTop);
  const connect = () => {
    closeConnectModal();
    navigate('Home', { screen: 'ConnectLabForm' });
  };
  return (
    <Sheet
      isVisible={showConnectModal && isOnTop}
      title={t(`${texts}.yourExams`)}
      onClose={closeConnectModal}
      closesBy="cross"
      footer={
        <>
          <Button title={t(`${texts}.connectLabs`)} onPress={connect} fullWidth />
          <Link label={t(`${texts}.notNow`)} color={colors.danger[300]} onPress={closeConnectModal} />
        </>
      }
    >
      <View style={{ alignItems: 'center', gap: 16 }}>
        <Icon name="file" size={50} color={colors.primary[300]} />
        <Text style={{ textAlign: 'center' }}>{t(`${texts}.knowYouCan`)}</Text>
      </View>
    </Sheet>
  );
}
