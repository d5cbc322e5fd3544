/*
 * Holds the list of symptoms to choose from, a loading flag and two lists of checked symptoms.
 * getSimptoms only raises the flag, and storeSimptoms lowers it when the list arrives; the checked
 * symptoms are stored separately and survive a new load.
 */
import { createAction, createReducer } from '@reduxjs/toolkit';
import type { SymptomRecord } from '@/core/api/types';
import type { RootState } from '../rootReducer';

type SimptomsState = {
  simptoms?: SymptomRecord[] | null;
  loading: boolean;
  checkedSimptoms: SymptomRecord[];
  checkedStrongSimptoms: SymptomRecord[];
};

/**
 * The token travels in the payload, but the reducer does not read it; here the action just sets
 * loading.
 */
export const getSimptoms = createAction('@simptoms/GET_SIMPTOMS', (token?: string) => ({
  payload: { token },
}));
/**
 * Null or a missing argument also ends the loading state; selectSimptoms then returns an empty
 * list.
 */
export const storeSimptoms = createAction(
  '@simptoms/STORE_SIMPTOMS',
  (simptoms?: SymptomRecord[] | null) => ({ payload: { simptoms } }),
);
export const storeCheckedSimptoms = createAction(
  '@simptoms/STORE_CHECKED_SIMPTOMS',
  (simptom: SymptomRecord[]) => ({ payload: { simptom } }),
);
export const storeCheckedStrongSimptoms = createAction(
  '@simptoms/STORE_CHECKED_STRONG_SIMPTOMS',
  (simptom: SymptomRecord[]) => ({ payload: { simptom } }),
);
/**
 * Empties the whole list of strong symptoms, whatever is checked, and leaves checkedSimptoms as it
 * is.
 */
export const removeAllUncheckedStrongSimptoms = createAction(
  '@simptoms/REMOVE_ALL_UNCHECKED_STRONG_SIMPTOMS',
);

const initialState: SimptomsState = {
  simptoms: [],
  loading: false,
  checkedSimptoms: [],
  checkedStrongSimptoms: [],
};

export const simptomsReducer = createReducer(initialState, (builder) => {
  builder
    .addCase(getSimptoms, (state) => {
      state.loading = true;
    })
    .addCase(storeSimptoms, (state, { payload }) => {
      state.simptoms = payload.simptoms;
      state.loading = false;
    })
    .addCase(storeCheckedSimptoms, (state, { payload }) => {
      state.checkedSimptoms = payload.simptom;
    })
    .addCase(storeCheckedStrongSimptoms, (state, { payload }) => {
      state.checkedStrongSimptoms = payload.simptom;
    })
    .addCase(removeAllUncheckedStrongSimptoms, (state) => {
      state.checkedStrongSimptoms.length = 0;
    });
});

/**
 * One shared array, because a new [] on each call would look like a change to subscribers that
 * compare by reference.
 */
const noSymptoms: SymptomRecord[] = [];

export const selectSimptoms = (state: RootState) => state.simptoms.simptoms ?? noSymptoms;
export const selectIsLoadingSimptoms = (state: RootState) => state.simptoms.loading;
export const selectCheckedSimptoms = (state: RootState) => state.simptoms.checkedSimptoms;
export const selectCheckedStrongSimptoms = (state: RootState) => state.simptoms.checkedStrongSimptoms;
