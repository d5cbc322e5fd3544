import { apiBaseURL } from './client';

/** Which of the company's products the clinic has. */
type SupportProducts = { saas?: boolean; redeVelmora?: boolean; whiteLabel?: boolean };

export const readSupportProducts = (token?: string) =>
  apiBaseURL.get<SupportProducts>('/profissional-saude/dashboard/perfis-atendimento/legacy', { token });
