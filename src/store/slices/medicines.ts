/*
 * Keeps the list of included medicines, in the order in which they were added. Entries are later
 * changed or removed by their `idMedicamento`.
 */
import { createAction, createReducer } from '@reduxjs/toolkit';
import type { Id } from '@/core/api/types';
import type { RootState } from '../rootReducer';
import type { IncludedMedicine } from '../types';

export const storeMedicine = createAction('@medicines/STORE_MEDICINE', (medicine: IncludedMedicine) => ({
  payload: { medicine },
}));
export const updateMedicine = createAction(
  '@medicines/UPDATE_MEDICINE',
  (medicineId: Id, periodQtd: number, periodType: string, periodLabel: string) => ({
    payload: { medicineId, periodQtd, periodType, periodLabel },
  }),
);
export const removeMedicine = createAction('@medicines/REMOVE_MEDICINE', (medicineId: Id) => ({
  payload: { medicineId },
}));
export const cleanMedicine = createAction('@medicines/CLEAN_MEDICINE');

const initialState: { includedMedicines: IncludedMedicine[] } = { includedMedicines: [] };

export const medicinesReducer = createReducer(initialState, (builder) => {
  builder
    .addCase(storeMedicine, (state, { payload }) => {
      // Doesn't check for duplicates. If a medicine is added twice, an update or a removal affects
      // both entries.
      state.includedMedicines.push(payload.medicine);
    })
    .addCase(updateMedicine, (state, { payload: { medicineId, ...period } }) => {
      for (const medicine of state.includedMedicines) {
        // A strict comparison: the id "12" doesn't find a medicine stored with 12.
        if (medicine.idMedicamento === medicineId) Object.assign(medicine, period);
      }
    })
    .addCase(removeMedicine, (state, { payload }) => {
      state.includedMedicines = state.includedMedicines.filter(
        (medicine) => medicine.idMedicamento !== payload.medicineId,
      );
    })
    .addCase(cleanMedicine, () => initialState);
});

export const selectIncludedMedicines = (state: RootState) => state.medicines.includedMedicines;
