import { useTranslation } from 'react-i18next';
import { SecurityCode } from '@/assets/drawings/home';
import { Button } from '@/components/button/Button';
import { Link } from '@/components/link/Link';
import { IllustratedQuestion } from '@/components/page/IllustratedQuestion';
import { Text } from '@/components/text/Text';
import { openSupport } from '@/core/navigation';
import { useColors } from '@/core/theme';
import { CodeEntry } from './CodeEntry';
import { useValidation } from './useValidation';

const texts = 'auth:newSignup.validate';

/** Checks that the patient can be reached: sends a code, which the patient has to type. */
export function Validate() {
  const validation = useValidation();
  const { channel } = validation;
  return channel ? <CodeEntry {...validation} channel={channel} /> : <ChannelChoice {...validation} />;
}

function ChannelChoice({ step, requestedChannel, error, send }: ReturnType<typeof useValidation>) {
  const { t } = useTranslation();
  const { danger } = useColors();
  const isBusy = step === 'sending';
  const buttonProps = (by: 'SMS' | 'EMAIL') => ({
    busy: isBusy && requestedChannel === by,
    disabled: isBusy && requestedChannel !== by,
    onPress: () => send(by),
  });

  return (
    <IllustratedQuestion
      question={t(`${texts}.weWill`)}
      text={t(`${texts}.wereAble`)}
      drawing={<SecurityCode />}
      notice={
        error && (
          <Text role="alert" style={{ color: danger[300] }}>
            {error}
          </Text>
        )
      }
    >
      <Button title={t(`${texts}.bySms`)} {...buttonProps('SMS')} outline fullWidth />
      <Button title={t(`${texts}.byEmail`)} {...buttonProps('EMAIL')} outline fullWidth />
      <Link label={t(`${texts}.needHelp`)} onPress={() => openSupport()} />
    </IllustratedQuestion>
  );
}
