import { setHost } from 'kairu-app-components/host';
import { lazy } from 'react';
import { environment } from '@/core/environment';
import { isConnected } from './connectivity';

// What few screens need is loaded by the first of them.
setHost({
  isConnected,
  pickers: async () => (await import('./pickers')).pickers,
  WebPage: lazy(async () => ({ default: (await import('./webPage')).WebPage })),
  recaptcha: { serviceUrl: environment.recaptchaUrl, pageUrl: environment.recaptchaPageUrl },
});
