import { apiBaseURL } from './client';
import { path } from './path';

export type LinkTarget = { url?: string; token?: string; usuario?: { login?: string; token?: string } };

/** Where a password link leads; `linkToken` is already decoded. */
export const lookUpLink = (linkToken: string) =>
  apiBaseURL.get<LinkTarget>(path`/usuario/auth/redirecionamento/${linkToken}`);

/** Confirms the admission that a link stands for; the answer brings a text for the patient. */
export const confirmAdmission = (linkToken: string) =>
  apiBaseURL.post<{ mensagem?: string }>(
    '/integration/app-paciente/admissao/confirmar',
    {},
    { token: linkToken },
  );
