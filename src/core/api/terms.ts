import { outageAsNoAnswer, type Unanswered, type Unauthorized } from './answer';
import { patientApi } from './client';

type TermsAnswer = { kind: 'accepted' | 'open' } | Unauthorized | Unanswered;

/** Whether the patient has accepted the clinic's terms. They are "open" unless the answer clearly says "accepted". */
export async function checkTerms(token?: string): Promise<TermsAnswer> {
  const answer = outageAsNoAnswer(
    await patientApi.get<unknown>('/usuario/termo-aceito', { token, judge: 'http' }),
  );
  if (answer.kind === 'unauthorized' || answer.kind === 'unanswered') return answer;
  return { kind: answer.kind === 'accepted' && answer.object === true ? 'accepted' : 'open' };
}

export const acceptTerms = (token?: string) => patientApi.get('/usuario/aceitar-termo', { token });
