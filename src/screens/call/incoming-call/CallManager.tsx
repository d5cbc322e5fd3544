import { useNavigation, useRoute } from '@react-navigation/native';
import { useEffect, useState } from 'react';
import { useTranslation } from 'react-i18next';
import { Button } from '@/components/button/Button';
import { Link } from '@/components/link/Link';
import { Text } from '@/components/text/Text';
import { TokenModal } from '@/components/token-modal/TokenModal';
import { ThemeAssets } from '@/core/brand';
import { capitalizeWords } from '@/core/format/capitalizeWords';
import { preventGoBack } from '@/core/navigation';
import { useColors } from '@/core/theme';
import type { PushData } from '@/platform/push/types';
import { CallPage } from '../call-page/CallPage';
import { useIncomingCall } from './useIncomingCall';

/**
 * Rings for a call that a push message has reported while the app was closed or in the background. Each further
 * message starts the ringing again.
 */
export default function CallManager() {
  const { fcmDataMessage: call } = useRoute().params as { fcmDataMessage: PushData };
  const [latest, setLatest] = useState({ call, count: 1 });
  if (latest.call !== call) setLatest({ call, count: latest.count + 1 });
  return <IncomingCall key={latest.count} call={call} />;
}

function IncomingCall({ call }: { call: PushData }) {
  const { t } = useTranslation();
  const colors = useColors();
  const navigation = useNavigation();
  const { step, isBusy, answerCall, decline, enter, returnToNotice } = useIncomingCall(call);
  const { idAtendimento, idProfissional, nomeProfissional = '' } = call;

  useEffect(() => preventGoBack(navigation), [navigation]);

  return (
    <>
      <CallPage
        photo={call.urlFoto}
        drawing={
          call.sexoProfissional === 'M' ? ThemeAssets.doctorImgCallScreen : ThemeAssets.doctorFemaleCallScreen
        }
        greeting={t('screens:callManager.yourTime')}
        name={capitalizeWords(nomeProfissional)}
      >
        {step === 'unreachable' && (
          <Text role="alert" style={{ textAlign: 'center' }}>
            {t('auth:login.connectionProblem')}
          </Text>
        )}
        <Button title={t('screens:callManager.goToQuery')} onPress={answerCall} busy={isBusy} fullWidth />
        <Link
          label={t('screens:callManager.deniedQuery')}
          color={colors.danger[300]}
          disabled={isBusy}
          onPress={decline}
        />
      </CallPage>
      <TokenModal
        showModal={step === 'token'}
        startCall={enter}
        onClose={returnToNotice}
        {...{ idAtendimento, idProfissional, nomeProfissional }}
      />
    </>
  );
}
