import { useTranslation } from 'react-i18next';
import { View } from 'react-native';
import { Glide } from '@/components/glide/Glide';
import { Text } from '@/components/text/Text';
import { ThemePalette } from '@/core/brand';
import type { TextKey } from '@/core/i18n';
import { makeStyles } from '@/core/theme';

const { neutral300, danger300, warning300, success300, backgroundDisabled } = ThemePalette;

type Level = { colour: string; label?: TextKey };

const levels: [Level, Level, Level, Level] = [
  { colour: neutral300 },
  { colour: danger300, label: 'auth:changePassword.weakPassword' },
  { colour: warning300, label: 'auth:changePassword.okPassword' },
  { colour: success300, label: 'auth:changePassword.strongPassword' },
];

type Props = { password: string; score: (password: string) => 0 | 1 | 2 | 3 };

/** Three bars that tell how good a password is, and how to make a good one while there is none. */
export function StrengthMeter({ password, score }: Props) {
  const { t } = useTranslation();
  const styles = useStyles();
  const strength = score(password);
  const { colour, label } = levels[strength];

  return (
    <View>
      <View style={styles.bars}>
        {[1, 2, 3].map((bar) => (
          <View
            key={bar}
            style={[styles.bar, { backgroundColor: bar <= strength ? colour : backgroundDisabled }]}
          />
        ))}
      </View>
      <Glide>
        {!label && (
          <Text size="small" face="bold" style={styles.hint}>
            {t('auth:changePassword.safetyTypes')}
          </Text>
        )}
        <Text size="small" aria-live="polite" style={{ color: colour }}>
          {label
            ? t(label)
            : `${t('auth:changePassword.minPasswordCharacters')}\n${t('auth:changePassword.passwordInfo')}`}
        </Text>
      </Glide>
    </View>
  );
}

const useStyles = makeStyles(() => ({
  bars: { flexDirection: 'row', gap: 10, marginBottom: 8 },
  bar: { flex: 1, height: 10, borderRadius: 8 },
  hint: { color: neutral300 },
}));
