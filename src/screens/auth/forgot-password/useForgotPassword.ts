import { useNavigation } from '@react-navigation/native';
import type { NativeStackNavigationProp } from '@react-navigation/native-stack';
import { useState } from 'react';
import { useTranslation } from 'react-i18next';
import { Keyboard } from 'react-native';
import { requestPasswordLink } from '@/core/api/password';
import { digitsOf } from '@/core/format/digitsOf';
import type { AuthRoutes, RootRoutes } from '@/core/navigation';
import { useRobotCheck } from '@/flows/robot-check/useRobotCheck';

type Navigation = NativeStackNavigationProp<AuthRoutes & RootRoutes, 'ForgotPassword'>;

/**
 * Requests the link for a new password with an e-mail address or a CPF, after the reCAPTCHA check that the
 * platform demands.
 */
export function useForgotPassword() {
  const { t } = useTranslation();
  const navigation = useNavigation<Navigation>();
  const [identifier, setIdentifier] = useState('');
  const [mistake, setMistake] = useState('');
  const [step, setStep] = useState<'form' | 'sending' | 'inactive'>('form');

  const robotCheck = useRobotCheck({ onPassed: sendRecoveryEmail, onFailed: setMistake });
  const isBusy = robotCheck.step !== 'idle' || step === 'sending';

  function checkFields() {
    if (isBusy) return;
    if (identifier === '') return setMistake(t('auth:forgotPassword.typeWithEmail'));
    setMistake('');
    Keyboard.dismiss();
    robotCheck.start();
  }

  async function sendRecoveryEmail(captcha: string) {
    setStep('sending');
    const answer = await requestPasswordLink(normalizeIdentifier(identifier), captcha);
    setStep(answer.kind === 'inactive' ? 'inactive' : 'form');
    if (answer.kind === 'sent') {
      // The patient may have gone back to the login, and be signing in.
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
    isBusy,
    isInactive: step === 'inactive',
    checkFields,
    robotCheck,
    closeModal: () => setStep('form'),
    activate() {
      setStep('form');
      navigation.navigate('UserActivation');
    },
    goBack: navigation.goBack,
  };
}

/** The platform expects only the digits of a CPF. A text that may be an e-mail address is sent as typed. */
const normalizeIdentifier = (typed: string) => (/[a-z@]/i.test(typed) ? typed : digitsOf(typed));
