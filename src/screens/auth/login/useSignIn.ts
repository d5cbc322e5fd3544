import { type RouteProp, useNavigation, useRoute } from '@react-navigation/native';
import type { NativeStackNavigationProp } from '@react-navigation/native-stack';
import { useState } from 'react';
import { useTranslation } from 'react-i18next';
import { Keyboard } from 'react-native';
import { ThemeAssets } from '@/core/brand';
import { type AuthRoutes, profileChoice, type RootRoutes } from '@/core/navigation';
import { useForm } from '@/flows/forms/useForm';
import { offerRetry } from '@/flows/gate/offerRetry';
import { openNext } from '@/flows/gate/openNext';
import { type EntryResult, signInAndEnter } from '@/flows/gate/signInAndEnter';
import { showAlert } from '@/platform/alert';
import { validateCpfOrEmail } from './validateCpfOrEmail';

/** Includes the routes of the root stack, because the Auth stack passes unknown route names on to it. */
export type LoginNavigation = NativeStackNavigationProp<AuthRoutes & RootRoutes, 'Login'>;

const emptyForm = { login: '', password: '' };

/**
 * How long (ms) the typed texts are kept after a sign-in. The login may stay mounted below the home, so they
 * have to be deleted. But phones offer to save a password when its field disappears, and read it from the field
 * at that moment.
 */
const clearDelay = 1000;

/** The results after which the patient may want to correct the typed texts or retry with them. */
const keepsForm: EntryResult['kind'][] = ['notSignedIn', 'refused', 'unreachable', 'overtaken'];

/** The state of the login form. Signs in and opens the next screen. */
export function useSignIn() {
  const { t } = useTranslation();
  const navigation = useNavigation<LoginNavigation>();
  const path = useRoute<RouteProp<AuthRoutes, 'Login'>>().params?.path;
  const [isBusy, setIsBusy] = useState(false);
  const { form, restart, check, fieldOf } = useForm(emptyForm, {
    isSilentInFocus: true,
    marksSuccess: false,
    mistakeIn(field, { login, password }) {
      if (field === 'password') return password === '' ? t('auth:login.invalidPassword') : undefined;
      return validateCpfOrEmail(login.trim()) ? undefined : t('auth:login.cpfOrEmailInvalid');
    },
  });

  async function signIn() {
    if (!check() || isBusy) return;
    Keyboard.dismiss();
    setIsBusy(true);
    // Some keyboards add a space after a suggested address. The patient can't see it.
    const result = await signInAndEnter(form.login.trim(), form.password);
    setIsBusy(false);
    if (!keepsForm.includes(result.kind)) setTimeout(restart, clearDelay, emptyForm);
    // A call or a link may have opened another screen meanwhile.
    if (navigation.isFocused()) handleResult(result);
  }

  function handleResult(result: EntryResult) {
    // For "orquilo", the login does not stay mounted below the home screen.
    if (ThemeAssets.appType === 'orquilo' && result.kind === 'home') {
      return navigation.replace('Home', { screen: 'BottomTabs' });
    }
    switch (result.kind) {
      case 'unreachable':
        return offerRetry(signIn, { title: result.msg });
      case 'refused':
        return showAlert({ title: t('auth:login.authFail'), message: result.msg });
      case 'profileChoice':
        return navigation.replace('Auth', profileChoice(true));
      case 'notSignedIn':
        return;
      default:
        return openNext(result, 'signIn', path);
    }
  }

  return { isBusy, signIn, fieldOf };
}
