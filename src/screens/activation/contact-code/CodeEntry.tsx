import { useState } from 'react';
import { useTranslation } from 'react-i18next';
import { View } from 'react-native';
import { CodeInput } from '@/components/code-input/CodeInput';
import { Link } from '@/components/link/Link';
import { useAfterSheet } from '@/components/page/useAfterSheet';
import { Text } from '@/components/text/Text';
import { formatCountdown } from '@/core/format/formatCountdown';
import { makeStyles } from '@/core/theme';
import { reachableBy } from './channels';
import { OtherMethodModal } from './OtherMethodModal';
import type { useContactCode } from './useContactCode';

const section = 'auth:accountActivation.codeConfirmation';

/** Asks for the code. After a while, the patient can request another one. */
export function CodeEntry({
  field,
  code,
  setCode,
  channels,
  contacts,
  mayHaveBeenSent,
  secondsLeft,
  requestCode,
}: ReturnType<typeof useContactCode>) {
  const { t } = useTranslation();
  const styles = useStyles();
  const afterSheet = useAfterSheet();
  const [isSheetOpen, setIsSheetOpen] = useState(false);
  const reachable = reachableBy(channels, contacts);
  const resendKey = reachable.length > 1 ? 'resendCodeOrTryAnother' : 'resendCode';

  return (
    <View style={styles.code}>
      <CodeInput
        ref={field}
        value={code}
        onChange={setCode}
        onFilled={() => field.current?.blur()}
        isNumeric
      />
      <View style={styles.status}>
        {secondsLeft > 0 ? (
          <Text size="small" style={styles.line}>
            {t(`${section}.requestNewCode`)}{' '}
            <Text face="bold" size="small" style={styles.countdown}>
              {formatCountdown(secondsLeft)}
            </Text>
          </Text>
        ) : (
          <Link
            label={t(`${section}.${mayHaveBeenSent ? resendKey : 'sendCode'}`)}
            onPress={() => setIsSheetOpen(true)}
          />
        )}
      </View>
      <OtherMethodModal
        isVisible={isSheetOpen}
        channels={reachable}
        setMethod={(channel) => {
          setIsSheetOpen(false);
          afterSheet(() => requestCode(channel));
        }}
        closeModal={() => setIsSheetOpen(false)}
      />
    </View>
  );
}

const useStyles = makeStyles((colors) => ({
  code: { alignItems: 'center', gap: 16 },
  status: { justifyContent: 'center', minHeight: 58 },
  line: { textAlign: 'center' },
  countdown: { color: colors.primary[300], fontVariant: ['tabular-nums'] },
}));
