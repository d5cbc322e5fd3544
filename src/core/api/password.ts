import type { Failure } from './answer';
import { apiBaseURL, patientApi } from './client';

const inactiveAccount = 'Falha ao enviar email: STATUS_USUARIO_INATIVO';

type RecoveryAnswer = { kind: 'sent'; email: string } | { kind: 'inactive' } | Failure;

/**
 * Sends a link for a new password by e-mail. The answer contains the address. A `captcha` token is valid only once.
 */
export async function requestPasswordLink(login: string, captcha: string): Promise<RecoveryAnswer> {
  const answer = await apiBaseURL.post<{ email?: string }>(
    '/usuario/esqueciSenha/paciente',
    { email: login, senha: '', urlPrimeiroAcesso: '' },
    { headers: { 'content-type': 'application/json', captcha } },
  );
  if (answer.kind === 'accepted') return { kind: 'sent', email: answer.object?.email ?? '' };
  if (answer.kind === 'refused' && answer.status === 422 && answer.msg === inactiveAccount) {
    return { kind: 'inactive' };
  }
  return answer;
}

type NewPassword = { password: string; confirmation: string; login?: string };

const bodyOf = ({ password, confirmation, login }: NewPassword) => ({
  senha: password,
  confirmacaoSenha: confirmation,
  csenha: confirmation,
  email: login || undefined,
});

/** For a signed-in patient. The answer's `object` may contain a text to show. */
export const changePassword = (change: NewPassword, token?: string) =>
  patientApi.post<unknown>('/dados-pessoais/alterar-perfil', bodyOf(change), { token });

/** For a patient who has opened a password link. `linkToken` is the token of that link. */
export const changePasswordByLink = (change: NewPassword, linkToken?: string) =>
  patientApi.post<unknown>('/usuario/modificar-senha', bodyOf(change), { token: linkToken });
