import type { Answer } from './answer';
import { apiBaseURL, patientApi } from './client';
import { path } from './path';
import type { ClinicData, Id } from './types';

const running = new Map<string, Promise<Answer<ClinicData>>>();

/** The clinic's configuration. Simultaneous calls share one request. */
export function readClinicConfig(token = ''): Promise<Answer<ClinicData>> {
  const present = running.get(token);
  if (present) return present;
  const request = patientApi
    .get<ClinicData>('/clinica/configuracoes/', { token })
    .finally(() => running.delete(token));
  running.set(token, request);
  return request;
}

/** Requests the colours of a clinic. The answer is not applied, because only "orquilo" has other colours. */
export const requestColours = (clinicId: Id) => apiBaseURL.get(path`/whitelabel/config/cores/${clinicId}`);
