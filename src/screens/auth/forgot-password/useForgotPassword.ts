import { useNavigation } from '@react-navigation/native';
import type { NativeStackNavigationProp } from '@react-navigation/native-stack';
import { useRef, useState } from 'react';
import { useTranslation } from 'react-i18next';
import { Keyboard } from 'react-native';
import type { RecaptchaHandle } from '@/components/recaptcha/Recaptcha';
import { requestPasswordLink } from '@/core/api/password';
import type { AuthRoutes, RootRoutes } from '@/core/navigation';
import { isConnected } from '@/platform/connectivity';
import { normalizeIdentifier } from './normalizeIdentifier';

type Navigation = NativeStackNavigationProp<AuthRoutes & RootRoutes, 'ForgotPassword'>;

/** Takes an e-mail address or a CPF to the platform, past the reCAPTCHA check that it demands. */
export function useForgotPassword() {
  const { t } = useTranslation();
  const navigation = useNavigation<Navigation>();
  const recaptcha = useRef<RecaptchaHandle>(null);
  const [identifier, setIdentifier] = useState('');
  const [mistake, setMistake] = useState('');
  const [step, setStep] = useState<'form' | 'challenge' | 'sending' | 'inactive'>('form');

  async function checkFields() {
    if (step !== 'form') return;
    if (identifier === '') return setMistake(t('auth:forgotPassword.typeWithEmail'));
    setMistake('');
    Keyboard.dismiss();
    // Without a connection the check gives no answer, and its page would be shown empty.
    if (await isConnected()) setStep('challenge');
    else setMistake(t('auth:login.connectionProblem'));
  }

  function handleMessage(message: string) {
    if (message === '' || message === 'expired' || message === 'error') {
      setStep('form');
      return setMistake(t('auth:forgotPassword.error'));
    }
    if (message.includes('Timeout')) return recaptcha.current?.show();
    sendRecoveryEmail(message);
  }

  async function sendRecoveryEmail(captcha: string) {
    setStep('sending');
    const answer = await requestPasswordLink(normalizeIdentifier(identifier), captcha);
    setStep(answer.kind === 'inactive' ? 'inactive' : 'form');
    if (answer.kind === 'sent') {
      // Back at the login, she may be signing in by now.
      if (!navigation.isFocused()) return;
      navigation.replace('Auth', { screen: 'VerifyEmail', params: { email: answer.email } });
    } else if (answer.kind !== 'inactive') {
      setMistake((answer.kind === 'refused' && answer.msg) || t('auth:forgotPassword.error'));
    }
  }

  return {
    identifier,
    setIdentifier,
    mistake,
    step,
    checkFields,
    recaptcha: { ref: recaptcha, onMessage: handleMessage, onCancel: () => setStep('form') },
    closeModal: () => setStep('form'),
    activate() {
      setStep('form');
      navigation.navigate('UserActivation');
    },
    goBack: navigation.goBack,
  };
}
