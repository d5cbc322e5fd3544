import { useTranslation } from 'react-i18next';
import { View } from 'react-native';
import { Button } from '@/components/button/Button';
import { codeLength } from '@/components/code-input/CodeInput';
import { BusySign } from '@/components/loader/BusySign';
import { RobotCheck } from '@/components/recaptcha/RobotCheck';
import { accented } from '@/components/text/Accent';
import { ActivationPage } from '../shell/ActivationPage';
import { ChannelChoice } from './ChannelChoice';
import { CodeEntry } from './CodeEntry';
import { useContactCode } from './useContactCode';

const section = 'auth:accountActivation.codeConfirmation';

const texts = {
  sms: { heading: `${section}.nowVerifyCellphone`, text: `${section}.typeTheSMSCode` },
  email: { heading: `${section}.nowVerifyEmail`, text: `${section}.typeTheCode` },
} as const;

/** Keeps "e-mail" on one line. On most phones, the line would break at its hyphen. */
const unbroken = (text: string) => text.replace('-', '\u2011');

/** Asks for a code that was sent to the contact on file. Only the owner of that contact can activate the account. */
export default function CodeConfirmation() {
  const { t } = useTranslation();
  const form = useContactCode();
  const { step, progress, channel, contacts, isSent, messages } = form;
  const frame = { section: 'codeConfirmation', step: progress, messages } as const;

  if (step === 'choosing') {
    return (
      <ActivationPage
        {...frame}
        heading={t(`${section}.chooseOption`)}
        text={t(`${section}.youWillReceive`)}
        footer={
          <Button title={t(`${section}.sendCode`)} onPress={() => form.requestCode(channel)} fullWidth />
        }
      >
        <ChannelChoice {...form} />
      </ActivationPage>
    );
  }

  const isWaiting = step !== 'typing';
  return (
    <>
      <ActivationPage
        {...frame}
        isForm={!isWaiting}
        heading={isWaiting ? undefined : unbroken(t(texts[channel].heading))}
        text={!isWaiting && isSent && accented([`${t(texts[channel].text)} `, contacts[channel]])}
        footer={
          <Button
            title={t(`${section}.${isWaiting ? 'await' : 'continue'}`)}
            disabled={isWaiting || form.code.length < codeLength}
            onPress={form.checkCode}
            fullWidth
          />
        }
      >
        {isWaiting ? (
          <View style={{ flexGrow: 1, justifyContent: 'center' }}>
            <BusySign />
          </View>
        ) : (
          <CodeEntry {...form} />
        )}
      </ActivationPage>
      <RobotCheck check={form.robotCheck} />
    </>
  );
}
