import type { Answer } from './answer';
import { apiBaseURL, patientApi } from './client';
import { path } from './path';
import type { ClinicData, Id } from './types';

const runningRequests = new Map<string, Promise<Answer<ClinicData>>>();

/** The clinic's configuration. Simultaneous calls share one request. */
export function readClinicConfig(token = ''): Promise<Answer<ClinicData>> {
  const runningRequest = runningRequests.get(token);
  if (runningRequest) return runningRequest;
  const request = patientApi
    .get<ClinicData>('/clinica/configuracoes/', { token })
    .finally(() => runningRequests.delete(token));
  runningRequests.set(token, request);
  return request;
}

/** Requests the colours of a clinic. The app does not use the answer, because only "orquilo" has its own colours. */
export const requestColours = (clinicId: Id) => apiBaseURL.get(path`/whitelabel/config/cores/${clinicId}`);
