/*
 * Draws the login card and sends its actions to two places. Typing and signing in go to the
 * `useSignIn` result that the parent passes in, so nothing typed is stored here. A forgotten
 * password and a new account leave the screen, either through `webOffice` or to a screen of the
 * app.
 */
import { useNavigation } from '@react-navigation/native';
import { useRef } from 'react';
import { useTranslation } from 'react-i18next';
import { View } from 'react-native';
import { Button } from '@/components/button/Button';
import { Inputfield, type InputHandle } from '@/components/inputfield/Inputfield';
import { Link } from '@/components/link/Link';
import { Text } from '@/components/text/Text';
import { ThemeAssets } from '@/core/brand';
import { makeStyles } from '@/core/theme';
import { LoginHint } from './LoginHint';
import type { LoginNavigation, useSignIn } from './useSignIn';
import { webOffice } from './webOffice';

/** The card with the login and the password, and the buttons for a forgotten password and a new account. */
export function LoginForm({ isBusy, signIn, fieldOf }: ReturnType<typeof useSignIn>) {
  const { t } = useTranslation();
  const styles = useStyles();
  const navigation = useNavigation<LoginNavigation>();
  // Lets the login field hand the focus on to the password through `next`. It is null until the
  // password field has mounted.
  const password = useRef<InputHandle>(null);

  // `webOffice` may be absent. Each action falls back on its own, so with no `webOffice` the link
  // opens "ForgotPassword" and the button "NewSignup", both inside the app.
  const recoverPassword = webOffice?.openLogin ?? (() => navigation.navigate('ForgotPassword'));
  const createAccount = webOffice?.openSignUp ?? (() => navigation.push('NewSignup'));

  // `fieldOf` is spread first in both fields, so a prop written below it wins over one of the same
  // name. While a sign-in runs, both buttons are disabled and show the waiting text, but the link
  // for a forgotten password stays active.
  return (
    <View role="form" aria-label={t('auth:login.accessAccount')} style={styles.card}>
      <View style={styles.heading}>
        <Text role="heading" aria-level={2} face="bold" size="subtitle">
          {t('auth:login.accessAccount')}
        </Text>
        <LoginHint />
      </View>

      <Inputfield
        {...fieldOf('login')}
        label={t(ThemeAssets.appType === 'orquilo' ? 'auth:login.loginOQ' : 'auth:login.cpfOrEmail')}
        placeholder="Ex.: 999.999.999-99"
        maskType="email"
        autoComplete="username"
        textContentType="username"
        autoCorrect={false}
        next={password}
      />
      <Inputfield
        {...fieldOf('password')}
        style={styles.secondField}
        ref={password}
        password
        label={t('auth:login.password')}
        placeholder={t('auth:login.typeHere')}
        autoComplete="current-password"
        textContentType="password"
        returnKeyType="go"
        onSubmitEditing={signIn}
      />
      <Link
        label={t('auth:login.forgotPassword')}
        fontSize={14}
        onPress={recoverPassword}
        customStyle
        style={styles.forgot}
      />

      <Button
        title={t(isBusy ? 'auth:login.await' : 'auth:login.accessAccount2')}
        disabled={isBusy}
        onPress={signIn}
        fullWidth
      />
      <Button
        title={t(isBusy ? 'auth:login.await' : 'auth:login.createAccount')}
        disabled={isBusy}
        onPress={createAccount}
        outline
        fullWidth
        style={styles.secondButton}
      />
    </View>
  );
}

/**
 * `alignSelf` puts the link at the right edge and keeps it as wide as its text, so the empty space
 * beside it does not react to a press.
 */
const useStyles = makeStyles((colors) => ({
  card: {
    padding: 20,
    borderWidth: 1,
    borderColor: colors.neutral[100],
    borderRadius: 16,
    backgroundColor: colors.common.white,
  },
  heading: { flexDirection: 'row', alignItems: 'center', gap: 8, marginBottom: 20 },
  secondField: { marginTop: 12 },
  forgot: { alignSelf: 'flex-end', marginBottom: 24 },
  secondButton: { marginTop: 12 },
}));
