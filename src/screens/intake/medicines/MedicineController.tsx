import { useTranslation } from 'react-i18next';
import { Button } from '@/components/button/Button';
import { Counter } from '@/components/counter/Counter';
import { Link } from '@/components/link/Link';
import { Sheet } from '@/components/page/Sheet';
import { Picker } from '@/components/selection/Picker';
import { capitalizeWords } from '@/core/format/capitalizeWords';
import { type Period, unitOf, units } from './period';

type Props = {
  name?: string;
  visible: boolean;
  /** Whether the medicine is already in the list. */
  editing?: boolean;
  period: Period;
  onChange: (period: Period) => void;
  onAddClick: () => void;
  onCloseClick: () => void;
};

const texts = 'home:immediateAttendance.medicines.medicineController';

/** Asks how long the patient has been taking a medicine. */
export function MedicineController({
  name = '',
  visible,
  editing = false,
  period,
  onChange,
  ...callbacks
}: Props) {
  const { t } = useTranslation();
  return (
    <Sheet
      isVisible={visible}
      title={`${t(`${texts}.howMuchTime`)} ${capitalizeWords(name)}?`}
      closesBy="cross"
      footer={
        <>
          <Button
            title={t(editing ? `${texts}.save` : `${texts}.add`)}
            onPress={callbacks.onAddClick}
            fullWidth
          />
          <Link label={t(`${texts}.cancel`)} onPress={callbacks.onCloseClick} />
        </>
      }
    >
      <Counter value={period.periodQtd} onValueChange={(periodQtd) => onChange({ ...period, periodQtd })} />
      <Picker
        label={t(`${texts}.period`)}
        options={units()}
        onValueSelected={(unit) => onChange({ ...period, ...unitOf(unit) })}
        style={{ marginTop: 8 }}
      />
    </Sheet>
  );
}
