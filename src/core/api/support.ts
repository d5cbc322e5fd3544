import { environment } from '@/core/environment';
import { apiBaseURL } from './client';
import type { Options } from './transport';

/** Which of the company's products the clinic has. */
type SupportProducts = { saas?: boolean; redeVelmora?: boolean; whiteLabel?: boolean };

export const readSupportProducts = (options: Pick<Options, 'token' | 'timeLimit'>) =>
  apiBaseURL.get<SupportProducts>('/profissional-saude/dashboard/perfis-atendimento/legacy', options);

/** The number of the person who looks after the patient, written in any way. */
export const readConciergePhone = (token?: string) =>
  apiBaseURL.get<string>('/primary-health-care/obtain-concierge-cellphone', { token });

/** Whether the chat's bot works without any trouble. Its maker is asked, who learns nothing of the patient. */
export async function isSupportBotWell(timeLimit: number): Promise<boolean> {
  const limit = new AbortController();
  const timer = setTimeout(() => limit.abort(), timeLimit);
  try {
    const answer = await fetch(environment.supportBotStatusUrl, { signal: limit.signal });
    const { status } = await answer.json();
    return answer.status === 200 && status?.description === 'All Systems Operational';
  } catch {
    return false;
  } finally {
    clearTimeout(timer);
  }
}
