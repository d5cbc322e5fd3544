import { getLocales } from 'expo-localization';

/** The code of the language that the patient prefers: "pt" for pt-BR and pt-PT. */
export function deviceLanguageCode(): string {
  return getLocales()[0]?.languageTag.toLowerCase().slice(0, 2) ?? 'pt';
}
