import type { Answer } from './answer';
import { apiBaseURL, patientApi } from './client';
import { path } from './path';
import type { ClinicData, Id } from './types';

const running = new Map<string, Promise<Answer<ClinicData>>>();

/** The clinic's configuration. Those who ask at the same time share one request. */
export function readClinicConfig(token = ''): Promise<Answer<ClinicData>> {
  const present = running.get(token);
  if (present) return present;
  const request = patientApi
    .get<ClinicData>('/clinica/configuracoes/', { token })
    .finally(() => running.delete(token));
  running.set(token, request);
  return request;
}

/** Asks for a clinic's own colours. What comes back is not applied: only "orquilo" has colours of its own. */
export const requestColours = (clinicId: Id) => apiBaseURL.get(path`/whitelabel/config/cores/${clinicId}`);
