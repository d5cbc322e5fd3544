import { useTranslation } from 'react-i18next';
import { KeyboardAvoidingView, ScrollView, View } from 'react-native';
import { Button } from '@/components/button/Button';
import { useFormAboveKeyboard } from '@/components/form-above-keyboard/useFormAboveKeyboard';
import { Header } from '@/components/header/Header';
import { Inputfield } from '@/components/inputfield/Inputfield';
import { Loader } from '@/components/loader/Loader';
import { AuthConfirmationModal } from '@/components/modal/AuthConfirmationModal';
import { Recaptcha } from '@/components/recaptcha/Recaptcha';
import { Text } from '@/components/text/Text';
import { VersionFooter } from '@/components/version-footer/VersionFooter';
import { environment } from '@/core/environment';
import { makeStyles } from '@/core/theme';
import { useForgotPassword } from './useForgotPassword';

export default function ForgotPassword() {
  const { t } = useTranslation();
  const styles = useStyles();
  const { identifier, setIdentifier, mistake, step, checkFields, recaptcha, closeModal, activate, goBack } =
    useForgotPassword();
  const { pageProps, onFormLayout } = useFormAboveKeyboard();
  const isBusy = step === 'challenge' || step === 'sending';

  return (
    <KeyboardAvoidingView behavior="padding" style={styles.screen}>
      <Header label={t('auth:forgotPassword.forgotPassword')} titleOnLeft icon="back" handlePress={goBack} />
      <ScrollView
        {...pageProps}
        contentContainerStyle={styles.page}
        keyboardShouldPersistTaps="handled"
        bounces={false}
      >
        <View style={styles.form}>
          <Text size="title">
            {t('auth:forgotPassword.giveMe')}{' '}
            <Text size="title" face="semiBold" style={styles.highlight}>
              {t('auth:forgotPassword.email')}
            </Text>{' '}
            {t('auth:forgotPassword.or')}{' '}
            <Text size="title" face="semiBold" style={styles.highlight}>
              {t('auth:forgotPassword.cpf')}
            </Text>
            ?
          </Text>
          <Text style={styles.hint}>{t('auth:forgotPassword.recoverLink')}</Text>
          <View onLayout={onFormLayout} style={styles.field}>
            <Inputfield
              label={t('auth:forgotPassword.emailOrCpf')}
              placeholder={t('auth:forgotPassword.typeHere')}
              value={identifier}
              onChangeText={setIdentifier}
              isValid={mistake === ''}
              errorMessage={mistake}
              maskType="email"
              autoComplete="username"
              textContentType="username"
              autoCorrect={false}
              returnKeyType="send"
              onSubmitEditing={checkFields}
              rightComponent={isBusy ? <Loader loading outline style={styles.loader} /> : undefined}
            />
          </View>
        </View>
        <Button
          title={t('auth:forgotPassword.continue')}
          disabled={isBusy}
          aria-busy={isBusy}
          onPress={checkFields}
          fullWidth
        />
        <VersionFooter />
      </ScrollView>

      {step === 'challenge' && (
        <Recaptcha
          {...recaptcha}
          siteKey={environment.recaptchaSiteKey}
          baseUrl={environment.webAppUrl}
          languageCode="pt-BR"
          cancelButtonText={t('auth:forgotPassword.cancel')}
        />
      )}
      <AuthConfirmationModal
        visible={step === 'inactive'}
        onChangeVisible={closeModal}
        title={t('auth:forgotPassword.activeAccount')}
        description={t('auth:forgotPassword.firstCall')}
        textPrimaryButton={t('auth:forgotPassword.active')}
        onPressPrimaryButton={activate}
        textSecondaryButton={t('auth:forgotPassword.not')}
        onPressSecondaryButton={closeModal}
      />
    </KeyboardAvoidingView>
  );
}

const useStyles = makeStyles((colors) => ({
  screen: { flex: 1, backgroundColor: colors.common.white },
  page: { flexGrow: 1, width: '100%', maxWidth: 480, alignSelf: 'center', paddingHorizontal: 16 },
  form: { flexGrow: 1, paddingVertical: 24 },
  highlight: { color: colors.primary[300] },
  hint: { marginTop: 8, marginBottom: 20 },
  // The label stands on the field's upper border.
  field: { paddingTop: 12 },
  loader: { marginRight: 12 },
}));
