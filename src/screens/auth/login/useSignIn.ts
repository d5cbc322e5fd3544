import { type RouteProp, useNavigation, useRoute } from '@react-navigation/native';
import type { NativeStackNavigationProp } from '@react-navigation/native-stack';
import { useState } from 'react';
import { useTranslation } from 'react-i18next';
import { Keyboard } from 'react-native';
import { ThemeAssets } from '@/core/brand';
import { type AuthRoutes, profileChoice, type RootRoutes } from '@/core/navigation';
import { leadOn } from '@/flows/gate/leadOn';
import { offerRetry } from '@/flows/gate/offerRetry';
import { showAlert } from '@/platform/alert';
import { type Landing, signInAndEnter } from './signInAndEnter';
import { validateCpfOrEmail } from './validateCpfOrEmail';

/** The root stack takes the names that the Auth stack does not hold. */
export type LoginNavigation = NativeStackNavigationProp<AuthRoutes & RootRoutes, 'Login'>;

const nothingTyped = { login: '', password: '' };
type Field = keyof typeof nothingTyped;

/**
 * The screen may stay below the home, but not what was typed. Phones offer to save a password when its field
 * disappears, and look into the field for it: so it is emptied only then.
 */
const forgetAfter = 1000;

const staysHere: Landing['kind'][] = ['notSignedIn', 'refused', 'unreachable', 'overtaken'];

/** The state of the login form, and the sign-in with the screen that follows it. */
export function useSignIn() {
  const { t } = useTranslation();
  const navigation = useNavigation<LoginNavigation>();
  const path = useRoute<RouteProp<AuthRoutes, 'Login'>>().params?.path;
  const [typed, setTyped] = useState(nothingTyped);
  /** Fields that are not being typed in any more, so that a mistake in them may show. */
  const [left, setLeft] = useState<Field[]>([]);
  const [isBusy, setIsBusy] = useState(false);

  // Some keyboards end a suggested address with a blank, which nobody sees.
  const login = typed.login.trim();
  const mistakes = {
    login: !validateCpfOrEmail(login),
    password: typed.password === '',
  };

  async function signIn() {
    setLeft(['login', 'password']);
    if (isBusy || mistakes.login || mistakes.password) return;
    Keyboard.dismiss();
    setIsBusy(true);
    const landing = await signInAndEnter(login, typed.password);
    setIsBusy(false);
    if (!staysHere.includes(landing.kind)) setTimeout(forget, forgetAfter);
    // A call or a link may have led her elsewhere meanwhile.
    if (navigation.isFocused()) land(landing);
  }

  function forget() {
    setTyped(nothingTyped);
    setLeft([]);
  }

  function land(landing: Landing) {
    if (ThemeAssets.appType === 'orquilo' && landing.kind === 'home') {
      return navigation.replace('Home', { screen: 'BottomTabs' });
    }
    switch (landing.kind) {
      case 'unreachable':
        return offerRetry(signIn);
      case 'refused':
        return showAlert({ title: t('auth:login.authFail'), message: landing.msg });
      case 'profileChoice':
        return navigation.replace('Auth', profileChoice(true));
      case 'notSignedIn':
        return;
      default:
        return leadOn(landing, 'signIn', path);
    }
  }

  const fieldProps = (field: Field) => ({
    value: typed[field],
    onChangeText: (text: string) => setTyped((before) => ({ ...before, [field]: text })),
    isValid: !left.includes(field) || !mistakes[field],
    onInputFocus: () => setLeft((before) => before.filter((other) => other !== field)),
    onInputBlur: () => setLeft((before) => [...before, field]),
  });

  return { isBusy, signIn, loginField: fieldProps('login'), passwordField: fieldProps('password') };
}
