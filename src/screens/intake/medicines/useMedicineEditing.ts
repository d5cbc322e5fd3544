import { useState } from 'react';
import { useAppDispatch } from '@/store';
import { updateMedicine } from '@/store/slices/medicines';
import type { IncludedMedicine } from '@/store/types';
import type { Period } from './period';

const noPeriod: Period = { periodQtd: 0, periodType: '', periodLabel: '' };

/**
 * Changes how long the patient has been taking a medicine. If the list contains the medicine twice, both
 * entries change.
 */
export function useMedicineEditing() {
  const dispatch = useAppDispatch();
  const [edited, setEdited] = useState<IncludedMedicine>();
  const [period, setPeriod] = useState(noPeriod);
  const close = () => setEdited(undefined);

  return {
    edit(medicine: IncludedMedicine) {
      const { periodQtd = 0, periodType = '', periodLabel = '' } = medicine;
      setEdited(medicine);
      setPeriod({ periodQtd, periodType, periodLabel });
    },
    /** The props of the `MedicineController`. */
    dialog: {
      name: edited?.nome,
      visible: edited !== undefined,
      period,
      onChange: setPeriod,
      onAddClick() {
        const { periodQtd, periodType, periodLabel } = period;
        if (edited) dispatch(updateMedicine(edited.idMedicamento, periodQtd, periodType, periodLabel));
        close();
      },
      onCloseClick: close,
    },
  };
}
