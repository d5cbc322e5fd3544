import { outageAsNoAnswer, type Unanswered, type Unauthorized } from './answer';
import { apiBaseURL } from './client';
import { path } from './path';

/** Sends the patient a new code by e-mail. */
export const sendCode = (token?: string) =>
  apiBaseURL.get('/integration/app-paciente/autenticacao2fa/enviar-codigo', { token });

type CodeAnswer = { kind: 'valid' | 'wrong' | 'tooManyAttempts' } | Unauthorized | Unanswered;

export async function checkCode(code: string, token?: string): Promise<CodeAnswer> {
  const answer = outageAsNoAnswer(
    await apiBaseURL.get(path`/integration/app-paciente/autenticacao2fa/verificar-codigo/${code}`, {
      token,
      judge: 'http',
    }),
  );
  if (answer.kind === 'unauthorized' || answer.kind === 'unanswered') return answer;
  if (answer.kind === 'accepted') return { kind: 'valid' };
  // The misspelled code is the platform's own.
  return { kind: answer.object === 'TENTATIVAS_EXECEDIDAS' ? 'tooManyAttempts' : 'wrong' };
}
