import { apiBaseURL, patientApi } from './client';
import { path } from './path';
import { uploadTime } from './transport';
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

/** All that a patient can correct of her record, each text as the form holds it. */
export type PatientProfileUpdate = {
  /** These two only go back as they are on file. */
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
  /** Left out while no country is chosen. */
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
  /** States go in small letters. */
  uf: string;
};

export const savePatientRecord = (update: PatientProfileUpdate, token?: string) =>
  patientApi.post('dados-pessoais/alterar-perfil/v2', update, { token });

export type Country = { key: Id; value: string };

export const listCountries = (token?: string) => apiBaseURL.get<Country[]>('/user/country', { token });

type Photo = { conteudoBase64: string; nomeExtensao?: string };

/** Answers with the address of the new photo. */
export const savePhoto = (photo: Photo, token?: string) =>
  patientApi.post<string>('dados-pessoais/upload-foto', photo, { token, timeLimit: uploadTime });
