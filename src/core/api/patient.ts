import { apiBaseURL, patientApi } from './client';
import { path } from './path';
import { uploadTimeLimit } from './transport';
import type { Id, PatientDetails } from './types';

/** `patientId` is the id of the patient, not of the user account. */
export const readPatientDetails = (patientId: Id, token?: string, timeLimit?: number) =>
  apiBaseURL.get<PatientDetails>(path`/paciente/detalhar/${patientId}`, { token, timeLimit });

/** Data that the clinic needs before a consultation. Date and phone number keep their punctuation. */
export type BasicData = { dataNascimento: string; telefoneCelular: string; sexo: string; email: string };

export const saveBasicData = (data: BasicData, token?: string) =>
  patientApi.post(
    '/dados-pessoais/alterar-dados',
    { ...data, cns: null, flagMaeDesconhecida: false },
    { token },
  );

/** `celular` contains digits only. */
export const saveMobileNumber = (celular: string, token?: string) =>
  apiBaseURL.post('/paciente/alterar/contatos', { celular }, { token });

/** Both values are sent as the patient has typed them. */
export const saveContacts = (contacts: { celular: string; email: string }, token?: string) =>
  patientApi.post('/dados-pessoais/alterar/contatos', contacts, { token });

/** Saves phone number and e-mail address. Birth date and sex are sent back unchanged. */
export const saveContactData = (data: BasicData, token?: string) =>
  patientApi.post('/dados-pessoais/alterar-dados', data, { token });

/** Everything that patients can correct in their record, as the form contains it. */
export type PatientProfileUpdate = {
  /** `nome` and `email` are sent back unchanged. */
  nome?: string;
  email?: string;
  cpf?: string;
  dataNascimento: string;
  nomeSocial: string;
  nomeMae: string;
  flagMaeDesconhecida: boolean;
  sexo: string;
  cns: string;
  celular: string;
  idNacionalidade: string;
  /** Missing if no country is chosen. */
  idPais?: Id;
  passaporte: string;
  dataEmissaoPassaporte: string;
  dataVencimentoPassaporte: string;
  rg: string;
  dataEmissaoRG: string;
  orgaoEmissorRG: string;
  idGenero: number | '';
  idRacaCor: number | '';
  estadoNascimento: string;
  municipioNascimento: string;
  numeroCarteiraConvenio: string;
  cep: string;
  endereco: string;
  numeroLogradouro: string;
  complemento: string;
  bairro: string;
  cidade: string;
  /** In lower case. */
  uf: string;
};

export const savePatientRecord = (update: PatientProfileUpdate, token?: string) =>
  patientApi.post('dados-pessoais/alterar-perfil/v2', update, { token });

export type Country = { key: Id; value: string };

export const listCountries = (token?: string) => apiBaseURL.get<Country[]>('/user/country', { token });

type Photo = { conteudoBase64: string; nomeExtensao?: string };

/** The answer's `object` is the address of the new photo. */
export const savePhoto = (photo: Photo, token?: string) =>
  patientApi.post<string>('dados-pessoais/upload-foto', photo, { token, timeLimit: uploadTimeLimit });
