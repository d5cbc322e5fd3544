import { outageAsNoAnswer } from './answer';
import { path } from './path';
import { plainPatientApi, plainPlatformApi } from './plainClients';

type PasswordLinkRecord = { url?: string; token?: string; usuario?: { login?: string; token?: string } };

/** Where a password link leads. `linkToken` has to be decoded. */
export const lookUpLink = async (linkToken: string) =>
  outageAsNoAnswer(
    await plainPlatformApi.get<PasswordLinkRecord>(path`/usuario/auth/redirecionamento/${linkToken}`),
  );

/** Exchanges a link's token for a session token. The link stays valid, so this can also be used to check it. */
export const checkLink = async (linkToken: string) =>
  outageAsNoAnswer(await plainPatientApi.get<string>(path`/usuario/autenticacao-tokenid/${linkToken}`));

/** Confirms the admission that a link was sent for. The answer contains a text for the patient. */
export const confirmAdmission = (linkToken: string) =>
  plainPlatformApi.post<{ mensagem?: string }>(
    '/integration/app-paciente/admissao/confirmar',
    {},
    { token: linkToken },
  );
