import { ThemeAssets } from '@/core/brand';
import { apiBaseURL } from './client';

/** The endpoint that returns the address of a brand's web office. */
export type WebOffice = 'oq-virtual-office' | 'register-to-partner';

export const webOfficeOfBrand: WebOffice =
  ThemeAssets.appType === 'orquilo' ? 'oq-virtual-office' : 'register-to-partner';

/** The address of the web office, with the patient signed in. */
export const requestWebOffice = (office: WebOffice, token?: string) =>
  apiBaseURL.post<string>(`/integration/enterprise/patients/${office}`, undefined, { token });

/** The address of the partner's page, with the patient signed in. "register" also registers the patient there. */
export const requestPartnerLink = (service: 'visit' | 'register', token?: string) =>
  apiBaseURL.post<{ linkMagico?: string }>(
    service === 'register' ? 'oq/velmora/register' : 'oq/velmora',
    {},
    { token, judge: 'http' },
  );
