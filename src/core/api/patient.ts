import { apiBaseURL } from './client';
import { path } from './path';
import type { Id, PatientDetails } from './types';

/** `patientId` is the patient's, not the user account's. */
export const readPatientDetails = (patientId: Id, token?: string) =>
  apiBaseURL.get<PatientDetails>(path`/paciente/detalhar/${patientId}`, { token });
