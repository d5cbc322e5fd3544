import { type RouteProp, useNavigation, useRoute } from '@react-navigation/native';
import type { NativeStackNavigationProp } from '@react-navigation/native-stack';
import { useEffect, useState } from 'react';
import { useTranslation } from 'react-i18next';
import { Keyboard } from 'react-native';
import { type AuthRoutes, isCalled, preventGoBack, resetToLogin } from '@/core/navigation';
import { useForm } from '@/flows/forms/useForm';
import { isPatientReplaced } from '@/flows/loading/forPatient';
import { showAlert } from '@/platform/alert';
import { store } from '@/store';
import { selectPatientId } from '@/store/slices/chosenClinic';
import { passwordMistake } from './passwordRules';
import { savePassword } from './savePassword';

const emptyForm = { password: '', confirmation: '' };

const openLogin = () => resetToLogin(['Splash']);

/** The state of the form for a new password. Saves the password and opens the next screen. */
export function useChangePassword() {
  const { t } = useTranslation();
  const navigation = useNavigation<NativeStackNavigationProp<AuthRoutes, 'ChangePassword'>>();
  const { params = {} } = useRoute<RouteProp<AuthRoutes, 'ChangePassword'>>();
  const { form, check, fieldOf } = useForm(emptyForm, {
    checkedOnce: 'sent',
    marksSuccess: false,
    // The error is shown below both fields, because either may be the wrong one.
    mistakeIn(_, { password, confirmation }) {
      const mistake = passwordMistake(password, confirmation);
      return mistake && t(mistake);
    },
  });
  const [step, setStep] = useState<'typing' | 'saving' | 'refused' | 'changed'>('typing');
  const [message, setMessage] = useState('');

  // A patient who has opened a link or has just changed the password is signed out, so going back leads to the login.
  const isSignedOut = Boolean(params.URLType) || step === 'changed';

  async function submitForm() {
    if (step !== 'typing' || !check()) return;
    Keyboard.dismiss();
    setStep('saving');
    const patientId = selectPatientId(store.getState());
    const result = await savePassword(form, params);
    if (isPatientReplaced(patientId)) return setStep('typing');
    if (result.kind === 'unanswered') {
      setStep('typing');
      return showAlert({ title: t('auth:changePassword.notPossibleUpdate') });
    }
    setStep(result.kind);
    setMessage(result.message);
    if (navigation.isFocused()) return;
    // The patient has left the screen before the answer, but still has to see the result. After a link, going back
    // has already opened the login.
    if (result.kind === 'changed' && !params.URLType && !isCalled()) openLogin();
    showAlert({ title: result.message });
  }

  function goBack() {
    if (isSignedOut) openLogin();
    else navigation.navigate('Profile');
  }

  useEffect(() => {
    if (isSignedOut) return preventGoBack(navigation, openLogin);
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
      if (step === 'changed') openLogin();
    },
    goBack,
  };
}
