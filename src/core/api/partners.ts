import { ThemeAssets } from '@/core/brand';
import { apiBaseURL } from './client';

export type WebOffice = 'oq-virtual-office' | 'register-to-partner';

export const webOfficeOfBrand: WebOffice =
  ThemeAssets.appType === 'orquilo' ? 'oq-virtual-office' : 'register-to-partner';

/** The address at which the patient goes on in the browser, signed in. */
export const requestWebOffice = (office: WebOffice, token?: string) =>
  apiBaseURL.post<string>(`/integration/enterprise/patients/${office}`, undefined, { token });

/** A signed-in address at the partner's; "register" makes the patient known there first. */
export const requestPartnerLink = (service: 'visit' | 'register', token?: string) =>
  apiBaseURL.post<{ linkMagico?: string }>(
    service === 'register' ? 'oq/velmora/register' : 'oq/velmora',
    {},
    { token, judge: 'http' },
  );
