import { environment } from '@/core/environment';
import { apiBaseURL } from './client';
import { readPublic } from './readPublic';
import type { Options } from './transport';

/** The company's products that the clinic uses. */
type SupportProducts = { saas?: boolean; redeVelmora?: boolean; whiteLabel?: boolean };

export const readSupportProducts = (options: Pick<Options, 'token' | 'timeLimit'>) =>
  apiBaseURL.get<SupportProducts>('/profissional-saude/dashboard/perfis-atendimento/legacy', options);

/** The phone number of the concierge, who looks after the patient. It can have any format. */
export const readConciergePhone = (token?: string) =>
  apiBaseURL.get<string>('/primary-health-care/obtain-concierge-cellphone', { token });

type BotStatus = { status?: { description?: string } };

/** Whether the chat's bot works without problems, according to its maker. */
export async function isSupportBotHealthy(timeLimit: number): Promise<boolean> {
  const answer = await readPublic<BotStatus>(environment.supportBotStatusUrl, timeLimit);
  return answer?.status?.description === 'All Systems Operational';
}
