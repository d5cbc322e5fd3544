import { patientApi } from './client';
import type { SymptomRecord } from './types';

/** The symptoms that a patient can name before seeing a doctor. */
export const listSymptoms = (token?: string) =>
  patientApi.get<SymptomRecord[]>('/util/sintoma/listar/MEDICO/', { token });
