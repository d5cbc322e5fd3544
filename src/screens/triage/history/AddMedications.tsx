import { Touchable } from 'kairu-app-components/shared';
import { useTranslation } from 'react-i18next';
import { View } from 'react-native';
import { Icon, type IconName } from '@/assets/kit/Icon';
import { Button } from '@/components/button/Button';
import { Text } from '@/components/text/Text';
import { makeStyles, useColors } from '@/core/theme';
import { MedicineField } from '../parts/MedicineField';
import type { MedicineSearch } from '../parts/useMedicineSearch';

type Props = {
  search: MedicineSearch;
  amount: number;
  setAmount: (amount: number) => void;
  handleAddMedication: () => void;
};

const texts = 'home:triage.healthHistory.addMedications';

/** A medicine that the patient takes, and how many of it a day. */
export function AddMedications({ search, amount, setAmount, handleAddMedication }: Props) {
  const { t } = useTranslation();
  const styles = useStyles();
  const { picked } = search;

  return (
    <>
      <MedicineField
        label={t(`${texts}.medicationName`)}
        placeholder={t(`${texts}.medicationExample`)}
        search={search}
      />
      <View style={styles.line}>
        <View style={[styles.amount, !picked && styles.faded]}>
          <Step
            icon="minus"
            label={t('controls:less')}
            disabled={amount === 0}
            onPress={() => setAmount(amount - 1)}
          />
          <Text aria-live="polite" face="bold" size="subtitle" style={styles.number}>
            {amount}
          </Text>
          <Step
            icon="plus"
            label={t('controls:more')}
            disabled={!picked}
            onPress={() => setAmount(amount + 1)}
          />
        </View>
        <View style={styles.button}>
          <Button
            title={t(`${texts}.inform`)}
            disabled={search.suggestions.length > 0 || !picked || amount === 0}
            onPress={handleAddMedication}
            outline
            fullWidth
          />
        </View>
      </View>
    </>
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
  line: { flexDirection: 'row', alignItems: 'center', gap: 12 },
  amount: {
    flexDirection: 'row',
    alignItems: 'center',
    height: 48,
    borderWidth: 1,
    borderColor: colors.neutral[200],
    borderRadius: 8,
  },
  faded: { opacity: 0.4 },
  step: { alignItems: 'center', justifyContent: 'center', width: 44, height: 46 },
  number: { minWidth: 28, textAlign: 'center' },
  button: { flex: 1 },
}));
