import { enUS } from 'date-fns/locale/en-US';
import { es } from 'date-fns/locale/es';
import { ptBR } from 'date-fns/locale/pt-BR';
import { setDefaultOptions } from 'date-fns/setDefaultOptions';
import i18n from 'i18next';
import { setTexts } from 'kairu-app-components/texts';
import { initReactI18next } from 'react-i18next';
import { english } from '@/locales/en';
import { spanish } from '@/locales/es';
import { portuguese } from '@/locales/pt-BR';
import type { TextKey } from '@/locales/types';
import { deviceLanguageCode } from './deviceLanguageCode';

const dateLocales: Record<string, typeof ptBR> = { pt: ptBR, en: enUS, es };

const language = deviceLanguageCode();

i18n.use(initReactI18next).init({
  resources: { pt: portuguese, en: english, es: spanish },
  lng: language,
  fallbackLng: 'pt',
  lowerCaseLng: true,
  interpolation: { escapeValue: false },
});

setDefaultOptions({ locale: dateLocales[language] ?? ptBR });

/** For code outside components. Safe while a module loads: the language never changes during a run. */
export const t = (key: TextKey, values?: Record<string, string | undefined>): string => i18n.t(key, values);

setTexts({
  close: t('controls:close'),
  back: t('controls:back'),
  loading: t('controls:busy'),
  progress: t('controls:progress'),
  rating: t('controls:rating'),
  online: t('controls:online'),
  offline: t('controls:offline'),
  remove: t('controls:remove'),
  showPassword: t('controls:showPassword'),
  hidePassword: t('controls:hidePassword'),
});

const shownLanguage = i18n.resolvedLanguage ?? 'pt';

/** Also on a phone whose language the app doesn't speak. */
export const isPortuguese = shownLanguage === 'pt';

// Screen readers choose their voice by it.
if (globalThis.document) document.documentElement.lang = shownLanguage;

export type { TextKey };
export { deviceLanguageCode };
export default i18n;
