import { useTranslation } from 'react-i18next';
import { View } from 'react-native';
import { Button } from '@/components/button/Button';
import { Counter } from '@/components/counter/Counter';
import { MedicineField } from '../parts/MedicineField';
import type { MedicineSearch } from '../parts/useMedicineSearch';

type Props = {
  search: MedicineSearch;
  amount: number;
  setAmount: (amount: number) => void;
  handleAddMedication: () => void;
};

const texts = 'home:triage.healthHistory.addMedications';

/** Adds a medicine that the patient takes, with its daily amount. */
export function AddMedications({ search, amount, setAmount, handleAddMedication }: Props) {
  const { t } = useTranslation();
  const { picked } = search;

  return (
    <>
      <MedicineField
        label={t(`${texts}.medicationName`)}
        placeholder={t(`${texts}.medicationExample`)}
        search={search}
      />
      <View style={{ flexDirection: 'row', alignItems: 'center', gap: 12 }}>
        <Counter value={amount} onValueChange={setAmount} disabled={!picked} />
        <View style={{ flex: 1 }}>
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
