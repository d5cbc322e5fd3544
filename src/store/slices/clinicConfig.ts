import { createAction, createReducer } from '@reduxjs/toolkit';
import type { ClinicData, ServiceRecord } from '@/core/api/types';
import type { RootState } from '../rootReducer';

/** A load that failed leaves `{}` in place of the list. */
type StoredServices = ServiceRecord[] | Record<string, never> | null;

type ClinicConfigState = {
  clinicData?: ClinicData | null;
  clinicServices?: StoredServices;
  loading: boolean;
};

export const getClinicConfig = createAction('@clinicConfig/GET_CLINIC_CONFIG', (token?: string) => ({
  payload: { token },
}));
export const storeClinicConfig = createAction(
  '@clinicConfig/STORE_CLINIC_CONFIG',
  (clinicData?: ClinicData | null) => ({ payload: { clinicData } }),
);
export const storeClinicServices = createAction(
  '@clinicConfig/STORE_CLINIC_SERVICES',
  (clinicServices?: StoredServices) => ({ payload: { clinicServices } }),
);

const initialState: ClinicConfigState = { clinicData: null, clinicServices: null, loading: false };

export const clinicConfigReducer = createReducer(initialState, (builder) => {
  builder
    .addCase(getClinicConfig, (state) => {
      state.loading = true;
    })
    .addCase(storeClinicConfig, (state, { payload }) => {
      state.clinicData = payload.clinicData;
      state.loading = false;
    })
    .addCase(storeClinicServices, (state, { payload }) => {
      state.clinicServices = payload.clinicServices;
      state.loading = false;
    });
});

/** Null until a configuration has come; `{}` after a load that failed. */
export const selectClinicData = (state: RootState) => state.clinicConfig.clinicData ?? null;

/** No clinic is without settings: an empty configuration is none. */
export const isConfigured = (clinicData?: ClinicData | null) => Object.keys(clinicData ?? {}).length > 0;

const noServices: ServiceRecord[] = [];
export function selectClinicServices(state: RootState) {
  const services = state.clinicConfig.clinicServices;
  return Array.isArray(services) ? services : noServices;
}

/** What the clinic offers for a professional type. A list that names no types holds for all of them. */
export function selectServiceOf(state: RootState, professionalTypeId?: string): ServiceRecord | undefined {
  const services = selectClinicServices(state);
  return services[0]?.id ? services.find(({ id }) => id === professionalTypeId) : services[0];
}

export const selectIsClinicConfigLoading = (state: RootState) => state.clinicConfig.loading;
