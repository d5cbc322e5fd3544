import { Touchable } from 'kairu-app-components/shared';
import { useTranslation } from 'react-i18next';
import { View } from 'react-native';
import { Icon, type IconName } from '@/assets/kit/Icon';
import { makeStyles, useColors } from '@/core/theme';
import { Text } from '../text/Text';

type Props = {
  /** 0 or more */
  value: number;
  onValueChange: (value: number) => void;
  /** Set while there is nothing to count yet. */
  disabled?: boolean;
};

/** A number with buttons that add or subtract one. */
export function Counter({ value, onValueChange, disabled = false }: Props) {
  const { t } = useTranslation();
  const styles = useStyles();
  return (
    <View style={[styles.counter, disabled && styles.faded]}>
      <Step
        icon="minus"
        label={t('controls:less')}
        disabled={value === 0}
        onPress={() => onValueChange(value - 1)}
      />
      <Text aria-live="polite" face="bold" size="subtitle" style={styles.number}>
        {value}
      </Text>
      <Step
        icon="plus"
        label={t('controls:more')}
        disabled={disabled}
        onPress={() => onValueChange(value + 1)}
      />
    </View>
  );
}

type StepProps = { icon: IconName; label: string; disabled: boolean; onPress: () => void };

function Step({ icon, label, ...rest }: StepProps) {
  const styles = useStyles();
  const colors = useColors();
  return (
    <Touchable aria-label={label} {...rest} style={styles.step}>
      <Icon name={icon} color={colors.primary[300]} />
    </Touchable>
  );
}

const useStyles = makeStyles((colors) => ({
  counter: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    height: 48,
    borderWidth: 1,
    borderColor: colors.neutral[200],
    borderRadius: 8,
  },
  faded: { opacity: 0.4 },
  step: { alignItems: 'center', justifyContent: 'center', width: 44, height: 46 },
  number: { minWidth: 28, textAlign: 'center' },
}));
