import { useRoute } from '@react-navigation/native';
import { useEffect } from 'react';
import { useTranslation } from 'react-i18next';
import { View } from 'react-native';
import { Link } from '@/components/link/Link';
import { Text } from '@/components/text/Text';
import { ThemeAssets } from '@/core/brand';
import { makeStyles, useColors } from '@/core/theme';
import { push } from '@/platform/push';
import type { PushData } from '@/platform/push/types';
import { startRinging, stopRinging } from '@/platform/ringtone';
import { showOverLockScreen } from '@/platform/wakeUp';
import { leaveIncomingCall } from './leaveIncomingCall';

const portraitSize = 180;

/** Rings for a call that reached an app which was closed. */
export default function CallManager() {
  const { t } = useTranslation();
  const styles = useStyles();
  const colors = useColors();
  const { fcmDataMessage: call } = useRoute().params as { fcmDataMessage: PushData };
  const Portrait =
    call.sexoProfissional === 'M' ? ThemeAssets.doctorImgCallScreen : ThemeAssets.doctorFemaleCallScreen;

  useRinging();
  useEndOfCall(leaveIncomingCall);

  return (
    <View style={styles.page}>
      <View style={styles.portrait}>
        <Portrait width={portraitSize} height={portraitSize} />
      </View>
      <Text role="heading" size="title" style={styles.text}>
        {t('screens:callManager.yourTime')}
        {'\n'}
        <Text face="bold" size="title" style={styles.professional}>
          {call.nomeProfissional}
        </Text>
      </Text>
      <Link
        label={t('screens:callManager.deniedQuery')}
        color={colors.danger[300]}
        onPress={leaveIncomingCall}
      />
    </View>
  );
}

function useRinging() {
  useEffect(() => {
    startRinging();
    return () => {
      stopRinging();
      showOverLockScreen(false);
    };
  }, []);
}

/** While the app is in front, the end of the call comes as a message like any other. */
function useEndOfCall(onEnded: () => void) {
  useEffect(
    () =>
      push.watchMessages(({ data }) => {
        if (data?.chamadaEncerrada) onEnded();
      }),
    [onEnded],
  );
}

const useStyles = makeStyles((colors) => ({
  page: {
    flex: 1,
    alignItems: 'center',
    justifyContent: 'center',
    gap: 24,
    padding: 24,
    backgroundColor: colors.common.white,
  },
  portrait: { borderRadius: portraitSize / 2, overflow: 'hidden' },
  text: { textAlign: 'center' },
  professional: { color: colors.primary[300] },
}));
