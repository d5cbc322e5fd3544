import { patientApi } from './client';
import type { LabIntegrationStatus } from './types';

/** How far the patient's account at the laboratories is connected. */
export const readLabStatus = (token?: string) =>
  patientApi.get<{ status?: LabIntegrationStatus }>('/exames-laboratoriais/lirta/status-integracao/', {
    token,
  });
