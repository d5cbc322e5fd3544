import { useTranslation } from 'react-i18next';
import { View } from 'react-native';
import { AnimatedHeight } from '@/components/animated-height/AnimatedHeight';
import { Text } from '@/components/text/Text';
import { ThemePalette } from '@/core/brand';
import type { TextKey } from '@/core/i18n';
import { makeStyles } from '@/core/theme';

const { neutral300, danger300, warning300, success300, backgroundDisabled } = ThemePalette;

const colours = [neutral300, danger300, warning300, success300] as const;

/** Texts for a weak, a good and a strong password. */
type Labels = readonly [weak: TextKey, good: TextKey, strong: TextKey];

const usualLabels: Labels = [
  'auth:changePassword.weakPassword',
  'auth:changePassword.okPassword',
  'auth:changePassword.strongPassword',
];

type Props = {
  password: string;
  /** Returns 0 if the password is empty or too short, 3 if it is strong. */
  score: (password: string) => 0 | 1 | 2 | 3;
  /** Replace the usual texts. The meter then shows no tips, because such a screen has its own. */
  labels?: Labels;
  barHeight?: number;
};

/** Three bars that show how good a password is. Below them are tips, until the password has a score. */
export function StrengthMeter({ password, score, labels, barHeight = 10 }: Props) {
  const { t } = useTranslation();
  const styles = useStyles();
  const strength = score(password);
  const colour = colours[strength];
  const label = (labels ?? usualLabels)[strength - 1];
  const hasTips = !label && !labels;

  return (
    <View>
      <View style={styles.bars}>
        {[1, 2, 3].map((bar) => (
          <View
            key={bar}
            style={[
              styles.bar,
              { height: barHeight, backgroundColor: bar <= strength ? colour : backgroundDisabled },
            ]}
          />
        ))}
      </View>
      <AnimatedHeight>
        {hasTips && (
          <Text size="small" face="bold" style={styles.hint}>
            {t('auth:changePassword.safetyTypes')}
          </Text>
        )}
        <Text size="small" aria-live="polite" style={{ color: colour }}>
          {label && t(label)}
          {hasTips &&
            `${t('auth:changePassword.minPasswordCharacters')}\n${t('auth:changePassword.passwordInfo')}`}
        </Text>
      </AnimatedHeight>
    </View>
  );
}

const useStyles = makeStyles(() => ({
  bars: { flexDirection: 'row', gap: 10, marginBottom: 8 },
  bar: { flex: 1, borderRadius: 8 },
  hint: { color: neutral300 },
}));
