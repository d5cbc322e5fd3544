import { useTranslation } from 'react-i18next';
import { View } from 'react-native';
import { Button } from '@/components/button/Button';
import { CodeInput } from '@/components/code-input/CodeInput';
import { Link } from '@/components/link/Link';
import { BusySign } from '@/components/loader/BusySign';
import { FormPage } from '@/components/page/FormPage';
import { useStepFrame } from '@/components/page/stepFrame';
import { StatusIcon } from '@/components/status-icon/StatusIcon';
import { accented } from '@/components/text/Accent';
import { Text } from '@/components/text/Text';
import { Toast } from '@/components/toast/Toast';
import type { Channel } from '@/core/api/signUp';
import { formatCountdown } from '@/core/format/formatCountdown';
import { openSupport } from '@/core/navigation';
import { makeStyles, useColors } from '@/core/theme';
import { useAppSelector } from '@/store';
import { selectSignup } from '@/store/slices/signup';
import { maskedContact } from './maskedContact';
import type { useValidation } from './useValidation';

const texts = 'auth:newSignup.validate';

type Props = ReturnType<typeof useValidation> & { channel: Channel };

/** Asks for the code that was sent. After a while, the patient can request another one. */
export function CodeEntry({
  field,
  step,
  channel,
  code,
  changeCode,
  secondsLeft,
  error,
  send,
  checkAgain,
  closeNotice,
}: Props) {
  const { t } = useTranslation();
  const styles = useStyles();
  const { success, danger } = useColors();
  const contacts = useAppSelector((state) => selectSignup(state).contacts);
  const isConfirmed = step === 'confirmed';
  const isBusy = step === 'sending' || step === 'checking';
  const other = channel === 'SMS' ? 'EMAIL' : 'SMS';
  const label = { SMS: t(`${texts}.sms`), EMAIL: t(`${texts}.email`) };
  const isResendLocked = secondsLeft > 0 || isBusy || isConfirmed;

  return (
    <FormPage
      {...useStepFrame()}
      isSending={isBusy || isConfirmed}
      heading={t(`${texts}.weWill`)}
      text={accented([
        `${t(`${texts}.typeTheCode`)} `,
        label[channel],
        ` ${t(`${texts}.to`)} `,
        maskedContact(channel, contacts),
      ])}
      toast={
        <Toast
          show={isConfirmed || step === 'wrong'}
          close={closeNotice}
          message={t(isConfirmed ? `${texts}.accountValidated` : `${texts}.invalidCode`)}
          svg={
            isConfirmed ? (
              <StatusIcon status="success" color={success[200]} />
            ) : (
              <StatusIcon status="danger" color={danger[200]} />
            )
          }
        />
      }
      footer={
        <>
          {step === 'unanswered' && <Button title={t('controls:tryAgain')} onPress={checkAgain} fullWidth />}
          <Button
            title={t(`${texts}.resendCode`)}
            busy={step === 'sending'}
            disabled={isResendLocked && step !== 'sending'}
            onPress={() => send(channel)}
            outline
            fullWidth
          />
          <Link
            label={`${t(`${texts}.tryBy`)} ${label[other]}`}
            disabled={isResendLocked}
            onPress={() => send(other)}
          />
          <Link label={t(`${texts}.needHelp`)} onPress={() => openSupport()} />
        </>
      }
    >
      <View style={styles.code}>
        <CodeInput ref={field} value={code} onChange={changeCode} onFilled={() => field.current?.blur()} />
        <View style={styles.status}>
          {isBusy ? (
            <BusySign size="md" />
          ) : error ? (
            <Text role="alert" size="small" style={[styles.line, { color: danger[300] }]}>
              {error}
            </Text>
          ) : (
            <Text size="small" style={styles.line}>
              {t(`${texts}.ifDontReceived`)}{' '}
              <Text size="small" face="bold" style={styles.countdown}>
                {formatCountdown(secondsLeft)}
              </Text>
            </Text>
          )}
        </View>
      </View>
    </FormPage>
  );
}

const useStyles = makeStyles((colors) => ({
  code: { alignItems: 'center', gap: 16 },
  // Space for two lines, so that nothing below moves when the text changes.
  status: { justifyContent: 'center', minHeight: 44 },
  line: { textAlign: 'center' },
  countdown: { color: colors.primary[300], fontVariant: ['tabular-nums'] },
}));
