import { useEffect, useState } from 'react';
import { useTranslation } from 'react-i18next';
import { View } from 'react-native';
import { Icon } from '@/assets/kit/Icon';
import { makeStyles, useColors } from '@/core/theme';
import { watchConnectivity } from '@/platform/connectivity';

/** Shows whether the phone is online. The quality of the connection is not measured. */
export function NetworkQuality() {
  const { t } = useTranslation();
  const colors = useColors();
  const styles = useStyles();
  const [isConnected, setIsConnected] = useState(false);
  useEffect(() => watchConnectivity(setIsConnected), []);
  return (
    <View
      role="img"
      aria-label={t(isConnected ? 'controls:online' : 'controls:offline')}
      style={[styles.badge, !isConnected && styles.offline]}
    >
      <Icon
        name={isConnected ? 'wifi' : 'wifiOff'}
        color={isConnected ? colors.success[300] : colors.danger[300]}
        size={16}
      />
    </View>
  );
}

const useStyles = makeStyles((colors) => ({
  badge: {
    position: 'absolute',
    bottom: 6,
    left: 6,
    alignItems: 'center',
    justifyContent: 'center',
    width: 40,
    height: 20,
    borderRadius: 20,
    backgroundColor: colors.success[100],
  },
  offline: { backgroundColor: colors.danger[100] },
}));
