import { createAction, createReducer } from '@reduxjs/toolkit';
import type { ClinicData, ServiceRecord } from '@/core/api/types';
import type { RootState } from '../rootReducer';

/** After a failed load, this is `{}` instead of a list. */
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

/** Null until a configuration has loaded. `{}` after a failed load. */
export const selectClinicData = (state: RootState) => state.clinicConfig.clinicData ?? null;

/** Every clinic has settings, so an empty configuration means that none has loaded. */
export const isConfigured = (clinicData?: ClinicData | null) => Object.keys(clinicData ?? {}).length > 0;

const noServices: ServiceRecord[] = [];
export function selectClinicServices(state: RootState) {
  const services = state.clinicConfig.clinicServices;
  return Array.isArray(services) ? services : noServices;
}

/**
 * The clinic's service for a professional type. If the list contains no types, its first entry applies
 * to all of them.
 */
export function selectServiceOf(state: RootState, professionalTypeId?: string): ServiceRecord | undefined {
  const services = selectClinicServices(state);
  return services[0]?.id ? services.find(({ id }) => id === professionalTypeId) : services[0];
}

export const selectIsClinicConfigLoading = (state: RootState) => state.clinicConfig.loading;
