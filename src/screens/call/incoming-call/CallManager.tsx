import { useNavigation, useRoute } from '@react-navigation/native';
import { useEffect } from 'react';
import { useTranslation } from 'react-i18next';
import { Button } from '@/components/button/Button';
import { Link } from '@/components/link/Link';
import { ThemeAssets } from '@/core/brand';
import { preventGoBack } from '@/core/navigation';
import { useColors } from '@/core/theme';
import { push } from '@/platform/push';
import type { PushData } from '@/platform/push/types';
import { startRinging, stopRinging } from '@/platform/ringtone';
import { longestRinging } from '@/platform/ringtone/longestRinging';
import { showOverLockScreen } from '@/platform/wakeUp';
import { CallPage } from '../call-page/CallPage';
import { leaveIncomingCall } from './leaveIncomingCall';

/** Rings for a call that reached an app which was closed. */
export default function CallManager() {
  const { t } = useTranslation();
  const colors = useColors();
  const navigation = useNavigation();
  const { fcmDataMessage: call } = useRoute().params as { fcmDataMessage: PushData };

  useEffect(() => preventGoBack(navigation), [navigation]);
  useRinging();
  useEndOfCall();

  return (
    <CallPage
      photo={call.urlFoto}
      drawing={
        call.sexoProfissional === 'M' ? ThemeAssets.doctorImgCallScreen : ThemeAssets.doctorFemaleCallScreen
      }
      greeting={t('screens:callManager.yourTime')}
      name={call.nomeProfissional ?? ''}
    >
      {/* The queue takes her from the home into the waiting room, which has the way into the call. */}
      <Button title={t('screens:callManager.goToQuery')} onPress={leaveIncomingCall} fullWidth />
      <Link
        label={t('screens:callManager.deniedQuery')}
        color={colors.danger[300]}
        onPress={leaveIncomingCall}
      />
    </CallPage>
  );
}

function useRinging() {
  useEffect(() => {
    startRinging();
    const patience = setTimeout(stopRinging, longestRinging);
    return () => {
      clearTimeout(patience);
      stopRinging();
      showOverLockScreen(false);
    };
  }, []);
}

/** While the app is in front, the end of the call comes as a message like any other. */
function useEndOfCall() {
  useEffect(
    () =>
      push.watchMessages(({ data }) => {
        if (data?.chamadaEncerrada) leaveIncomingCall();
      }),
    [],
  );
}
