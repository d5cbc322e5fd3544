import { type RouteProp, useNavigation, useRoute } from '@react-navigation/native';
import type { NativeStackNavigationProp } from '@react-navigation/native-stack';
import { useEffect, useState } from 'react';
import { useTranslation } from 'react-i18next';
import { Keyboard } from 'react-native';
import { type AuthRoutes, isInCall, preventGoBack, resetToLogin } from '@/core/navigation';
import { useForm } from '@/flows/forms/useForm';
import { showAlert } from '@/platform/alert';
import { passwordMistake } from './passwordRules';
import { savePassword } from './savePassword';

const nothingTyped = { password: '', confirmation: '' };

const toLogin = () => resetToLogin(['Splash']);

/** A new password, typed twice, and the way on once it is saved. */
export function useChangePassword() {
  const { t } = useTranslation();
  const navigation = useNavigation<NativeStackNavigationProp<AuthRoutes, 'ChangePassword'>>();
  const { params = {} } = useRoute<RouteProp<AuthRoutes, 'ChangePassword'>>();
  const { form, check, fieldOf } = useForm(nothingTyped, {
    checkedOnce: 'sent',
    marksSuccess: false,
    // It stands below both fields: either may be the wrong one.
    mistakeIn(_, { password, confirmation }) {
      const mistake = passwordMistake(password, confirmation);
      return mistake && t(mistake);
    },
  });
  const [step, setStep] = useState<'typing' | 'saving' | 'refused' | 'changed'>('typing');
  const [message, setMessage] = useState('');

  // Whoever came by a link, or has just been signed out, has nothing to go back to.
  const isSignedOut = Boolean(params.URLType) || step === 'changed';

  async function submitForm() {
    if (step !== 'typing' || !check()) return;
    Keyboard.dismiss();
    setStep('saving');
    const saving = await savePassword(form, params);
    if (saving.kind === 'unanswered') {
      setStep('typing');
      return showAlert({ title: t('auth:changePassword.notPossibleUpdate') });
    }
    setStep(saving.kind);
    setMessage(saving.message);
    if (navigation.isFocused()) return;
    // She did not wait for the answer, and has to know it all the same.
    if (saving.kind === 'changed' && !params.URLType && !isInCall()) toLogin();
    showAlert({ title: saving.message });
  }

  function goBack() {
    if (isSignedOut) toLogin();
    else navigation.navigate('Profile');
  }

  useEffect(() => {
    if (isSignedOut) return preventGoBack(navigation, toLogin);
  }, [navigation, isSignedOut]);

  return {
    password: form.password,
    fieldOf,
    isSaving: step === 'saving',
    submitForm,
    message,
    isMessageShown: step === 'refused' || step === 'changed',
    closeMessage() {
      setStep('typing');
      if (step === 'changed') toLogin();
    },
    goBack,
  };
}
