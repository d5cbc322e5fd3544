import { useTranslation } from 'react-i18next';
import { StyleSheet, View } from 'react-native';
import { Button } from '@/components/button/Button';
import { CodeInput, codeLength } from '@/components/code-input/CodeInput';
import { Link } from '@/components/link/Link';
import { FormPage } from '@/components/page/FormPage';
import { Text } from '@/components/text/Text';
import { useAppSelector } from '@/store';
import { selectPatientId } from '@/store/slices/chosenClinic';
import { selectMfa } from '@/store/slices/mfa';
import { selectChosenEntry } from '@/store/slices/user';
import { CodeStatus } from './CodeStatus';
import { useSecondFactor } from './useSecondFactor';

/** Asks for the code that a clinic with a second factor mails to the patient. */
export default function MFA() {
  // A call may change the patient in use to another member of the family, who needs their own code. The key
  // resets the screen.
  return <CodePage key={useAppSelector(selectPatientId)} />;
}

function CodePage() {
  const { t } = useTranslation();
  const { field, code, setCode, requestCode, handleVerifyCode, goBack, askForHelp, ...status } =
    useSecondFactor();
  const { step, timeLeft } = status;
  const email = useAppSelector(
    (state) =>
      selectMfa(state).userEmail || selectChosenEntry(state)?.usuario?.paciente?.emailDescaracterizado,
  );

  return (
    <FormPage
      title={t('auth:mfa.validation')}
      onBack={goBack}
      isSending={step !== 'ready'}
      heading={t('auth:mfa.informCode')}
      text={
        <Text quiet>
          {t('auth:mfa.typeCode')} <Text face="bold">{email}</Text>
        </Text>
      }
      footer={
        <>
          {step !== 'verified' &&
            (timeLeft === 0 && step === 'ready' ? (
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
        </>
      }
    >
      <View style={styles.code}>
        <CodeInput
          ref={field}
          value={code}
          onChange={setCode}
          onFilled={() => field.current?.blur()}
          isLocked={timeLeft === 0}
        />
        <CodeStatus {...status} />
      </View>
    </FormPage>
  );
}

const styles = StyleSheet.create({ code: { alignItems: 'center', gap: 16 } });
