import { environment } from '@/core/environment';
import { apiBaseURL } from './client';
import { readPublic } from './readPublic';
import type { Options } from './transport';

/** Which of the company's products the clinic has. */
type SupportProducts = { saas?: boolean; redeVelmora?: boolean; whiteLabel?: boolean };

export const readSupportProducts = (options: Pick<Options, 'token' | 'timeLimit'>) =>
  apiBaseURL.get<SupportProducts>('/profissional-saude/dashboard/perfis-atendimento/legacy', options);

/** The number of the person who looks after the patient, written in any way. */
export const readConciergePhone = (token?: string) =>
  apiBaseURL.get<string>('/primary-health-care/obtain-concierge-cellphone', { token });

type BotStatus = { status?: { description?: string } };

/** Whether the chat's bot works without any trouble, as its maker says. */
export async function isSupportBotWell(timeLimit: number): Promise<boolean> {
  const answer = await readPublic<BotStatus>(environment.supportBotStatusUrl, timeLimit);
  return answer?.status?.description === 'All Systems Operational';
}
