import { setHost } from 'kairu-app-components/host';
import { lazy } from 'react';
import { environment } from '@/core/environment';
import { isConnected } from './connectivity';

// Modules that only few screens need are loaded with the first of these screens.
setHost({
  isConnected,
  pickers: async () => (await import('./pickers')).pickers,
  WebPage: lazy(async () => ({ default: (await import('./webPage')).WebPage })),
  recaptcha: { serviceUrl: environment.recaptchaUrl, pageUrl: environment.recaptchaPageUrl },
});
