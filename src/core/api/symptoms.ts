import { patientApi } from './client';

/** The symptoms that a patient can name before seeing a doctor. */
export const listSymptoms = (token?: string) =>
  patientApi.get<unknown[]>('/util/sintoma/listar/MEDICO/', { token });
