/*
 * Lays out the login page and joins its parts. One call of `useSignIn` feeds both the form and the
 * busy overlay, so the two agree on whether a sign-in is running. Two effects tie the page to the
 * navigation: one blocks going back, the other clears sign-up data whenever the login comes to the
 * front.
 */
import { useIsFocused, useNavigation } from '@react-navigation/native';
import { useEffect } from 'react';
import { useTranslation } from 'react-i18next';
import { ScrollView, View } from 'react-native';
import { useFormAboveKeyboard } from '@/components/form-above-keyboard/useFormAboveKeyboard';
import { Link } from '@/components/link/Link';
import { OverlayLoader } from '@/components/loader/OverlayLoader';
import { Logo } from '@/components/logo/Logo';
import { AboveKeyboard } from '@/components/page/AboveKeyboard';
import { Text } from '@/components/text/Text';
import { VersionFooter } from '@/components/version-footer/VersionFooter';
import { ThemeAssets } from '@/core/brand';
import { openSupport, preventGoBack } from '@/core/navigation';
import { makeStyles, useColors } from '@/core/theme';
import { store } from '@/store';
import { resetSignup } from '@/store/slices/signup';
import { LoginForm } from './LoginForm';
import { OverlayPermission } from './OverlayPermission';
import { SignInFailure } from './SignInFailure';
import { type LoginNavigation, useSignIn } from './useSignIn';

export default function Login() {
  const { t } = useTranslation();
  const styles = useStyles();
  const colors = useColors();
  const navigation = useNavigation<LoginNavigation>();
  // Call this hook only here. A second call in `LoginForm` would have its own state, and the
  // overlay would miss the sign-in started there.
  const form = useSignIn();
  const { pageProps, formProps } = useFormAboveKeyboard();
  // A patient who is not signed in must not get back to the screens below the login.
  useEffect(() => preventGoBack(navigation), [navigation]);
  // Deletes the data of an earlier sign-up, because the next one may be somebody else's.
  const isInFront = useIsFocused();
  // Runs on opening and on each return to the login, but does nothing when the focus leaves. Data
  // entered during a sign-up therefore survives as long as the login stays in the background.
  useEffect(() => {
    if (isInFront) store.dispatch(resetSignup());
  }, [isInFront]);

  // The overlays stand outside the `ScrollView`, so they do not scroll with the page. "handled"
  // lets a press on a button count while the keyboard is open, instead of only closing it.
  return (
    <AboveKeyboard style={styles.screen}>
      <ScrollView
        {...pageProps}
        contentContainerStyle={styles.page}
        keyboardShouldPersistTaps="handled"
        bounces={false}
      >
        <View style={styles.content}>
          <View style={styles.header}>
            <Logo whiteLogo width={170} height={35} />
            <Text role="heading" aria-level={1} size="title" style={styles.title}>
              {t('auth:login.connectHealth')}
            </Text>
          </View>
          <View {...formProps}>
            <LoginForm {...form} />
          </View>
          {ThemeAssets.appType !== 'orquilo' && (
            <Link
              label={t('auth:login.needHelp')}
              color={colors.common.white}
              onPress={() => openSupport()}
            />
          )}
        </View>
        <VersionFooter hasPatient={false} color={colors.common.white} />
      </ScrollView>
      <OverlayLoader loading={form.isBusy} />
      <SignInFailure />
      <OverlayPermission />
    </AboveKeyboard>
  );
}

/**
 * `flexGrow` stretches a short page to the full height, so the card is centred and the version
 * sits at the bottom; a taller page scrolls. On wide screens the column stops at 480 and is
 * centred.
 */
const useStyles = makeStyles((colors) => ({
  screen: { flex: 1, backgroundColor: colors.primary[300] },
  page: {
    flexGrow: 1,
    width: '100%',
    maxWidth: 480,
    alignSelf: 'center',
    paddingHorizontal: 16,
  },
  header: { alignItems: 'center', gap: 16, marginBottom: 24 },
  title: { textAlign: 'center', color: colors.common.white },
  content: { flexGrow: 1, justifyContent: 'center', paddingTop: 24 },
}));
