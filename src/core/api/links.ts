import { path } from './path';
import { createClient, send } from './transport';

// A link speaks for whoever it was mailed to: no request may be repeated with the session of the patient in use.
const apiBaseURL = createClient('platform', send);
const patientApi = createClient('patient', send);

export type LinkTarget = { url?: string; token?: string; usuario?: { login?: string; token?: string } };

/** Where a password link leads; `linkToken` is already decoded. */
export const lookUpLink = (linkToken: string) =>
  apiBaseURL.get<LinkTarget>(path`/usuario/auth/redirecionamento/${linkToken}`);

/** Whether a session can be opened with a link; opening it asks the same again. */
export const checkLink = (linkToken: string) =>
  patientApi.get<string>(path`/usuario/autenticacao-tokenid/${linkToken}`);

/** Confirms the admission that a link stands for; the answer brings a text for the patient. */
export const confirmAdmission = (linkToken: string) =>
  apiBaseURL.post<{ mensagem?: string }>(
    '/integration/app-paciente/admissao/confirmar',
    {},
    { token: linkToken },
  );
