import { useTranslation } from 'react-i18next';
import { KeyboardAvoidingView, ScrollView, View } from 'react-native';
import { Button } from '@/components/button/Button';
import { useFormAboveKeyboard } from '@/components/form-above-keyboard/useFormAboveKeyboard';
import { Header } from '@/components/header/Header';
import { Link } from '@/components/link/Link';
import { Text } from '@/components/text/Text';
import { VersionFooter } from '@/components/version-footer/VersionFooter';
import { makeStyles } from '@/core/theme';
import { useAppSelector } from '@/store';
import { selectMfa } from '@/store/slices/mfa';
import { selectChosenEntry } from '@/store/slices/user';
import { CodeInput, codeLength } from './CodeInput';
import { CodeStatus } from './CodeStatus';
import { useSecondFactor } from './useSecondFactor';

/** Asks for the code that a clinic with a second factor mails to the patient. */
export default function MFA() {
  const { t } = useTranslation();
  const styles = useStyles();
  const { field, code, setCode, requestCode, handleVerifyCode, goBack, askForHelp, ...status } =
    useSecondFactor();
  const { step, left } = status;
  const { pageProps, onFormLayout } = useFormAboveKeyboard();
  const email = useAppSelector(
    (state) =>
      selectMfa(state).userEmail || selectChosenEntry(state)?.usuario?.paciente?.emailDescaracterizado,
  );

  return (
    <KeyboardAvoidingView behavior="padding" style={styles.screen}>
      <Header label={t('auth:mfa.validation')} icon="back" handlePress={goBack} />
      <ScrollView
        {...pageProps}
        contentContainerStyle={styles.page}
        keyboardShouldPersistTaps="handled"
        bounces={false}
      >
        <View style={styles.content}>
          <Text role="heading" aria-level={2} face="bold" size="title" style={styles.centred}>
            {t('auth:mfa.informCode')}
          </Text>
          <Text style={styles.centred}>
            {t('auth:mfa.typeCode')} <Text face="bold">{email}</Text>
          </Text>
          <View onLayout={onFormLayout}>
            <CodeInput
              ref={field}
              value={code}
              onChange={setCode}
              onFilled={() => field.current?.blur()}
              isLocked={left === 0}
            />
          </View>
          <CodeStatus {...status} />
        </View>
        {step !== 'verified' &&
          (left === 0 && step === 'ready' ? (
            <Button title={t('auth:mfa.requestNewCode')} onPress={requestCode} fullWidth />
          ) : (
            <Button
              title={t('auth:mfa.validateCode')}
              disabled={step !== 'ready' || code.length < codeLength}
              onPress={handleVerifyCode}
              fullWidth
            />
          ))}
        <Link label={t('auth:mfa.speakSupport')} onPress={askForHelp} />
        <VersionFooter />
      </ScrollView>
    </KeyboardAvoidingView>
  );
}

const useStyles = makeStyles((colors) => ({
  screen: { flex: 1, backgroundColor: colors.common.white },
  page: {
    flexGrow: 1,
    width: '100%',
    maxWidth: 480,
    alignSelf: 'center',
    padding: 16,
    paddingBottom: 0,
  },
  content: { flexGrow: 1, alignItems: 'center', gap: 16, paddingVertical: 16 },
  // Long addresses break instead of widening the text.
  centred: { maxWidth: '100%', textAlign: 'center' },
}));
