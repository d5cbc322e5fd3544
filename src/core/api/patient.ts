import { apiBaseURL, patientApi } from './client';
import { path } from './path';
import type { Id, PatientDetails } from './types';

/** `patientId` is the patient's, not the user account's. */
export const readPatientDetails = (patientId: Id, token?: string, timeLimit?: number) =>
  apiBaseURL.get<PatientDetails>(path`/paciente/detalhar/${patientId}`, { token, timeLimit });

/** What the clinic has to know of a patient before a consultation; date and phone go as they are written. */
export type BasicData = { dataNascimento: string; telefoneCelular: string; sexo: string; email: string };

export const saveBasicData = (data: BasicData, token?: string) =>
  patientApi.post(
    '/dados-pessoais/alterar-dados',
    { ...data, cns: null, flagMaeDesconhecida: false },
    { token },
  );

/** `celular` holds digits only. */
export const saveMobileNumber = (celular: string, token?: string) =>
  apiBaseURL.post('/paciente/alterar/contatos', { celular }, { token });

/** Both go as they are written. */
export const saveContacts = (contacts: { celular: string; email: string }, token?: string) =>
  patientApi.post('/dados-pessoais/alterar/contatos', contacts, { token });

/** Where the clinic reaches her. Birth date and sex go along as they are on file. */
export const saveContactData = (data: BasicData, token?: string) =>
  patientApi.post('/dados-pessoais/alterar-dados', data, { token });
