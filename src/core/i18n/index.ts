import { enUS } from 'date-fns/locale/en-US';
import { es } from 'date-fns/locale/es';
import { ptBR } from 'date-fns/locale/pt-BR';
import { setDefaultOptions } from 'date-fns/setDefaultOptions';
import i18n from 'i18next';
import { setTexts } from 'kairu-app-components/texts';
import { initReactI18next } from 'react-i18next';
import { portuguese } from '@/locales/pt-BR';
import type { TextKey, Translation } from '@/locales/types';
import { deviceLanguageCode } from './deviceLanguageCode';

const dateLocales: Record<string, typeof ptBR> = { pt: ptBR, en: enUS, es };

/** Loading two thousand texts takes time on an old phone, so only the language in use is loaded. */
const translations: Record<string, () => Translation> = {
  en: () => require('@/locales/en').english,
  es: () => require('@/locales/es').spanish,
};

const language = deviceLanguageCode();
const translation = translations[language]?.();

i18n.use(initReactI18next).init({
  resources: { pt: portuguese, ...(translation && { [language]: translation }) },
  lng: language,
  fallbackLng: 'pt',
  lowerCaseLng: true,
  interpolation: { escapeValue: false },
});

setDefaultOptions({ locale: dateLocales[language] ?? ptBR });

/**
 * For code outside components. Modules can call it while they load, because the language never changes during a run.
 */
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

/** Also true on a phone whose language the app does not support. */
export const isPortuguese = shownLanguage === 'pt';

// Screen readers choose their voice by this attribute.
if (globalThis.document) document.documentElement.lang = shownLanguage;

export type { TextKey };
export { deviceLanguageCode };
export default i18n;
