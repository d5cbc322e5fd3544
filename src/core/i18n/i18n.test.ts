import { english } from '@/locales/en';
import { spanish } from '@/locales/es';
import { portuguese } from '@/locales/pt-BR';
import type { TextKey } from '.';

function startOnDeviceWith(...languageTags: string[]) {
  jest.resetModules();
  jest.doMock('expo-localization', () => ({
    getLocales: () => languageTags.map((languageTag) => ({ languageTag })),
  }));
  const { default: i18n, t }: typeof import('.') = require('.');
  const { format }: typeof import('date-fns/format') = require('date-fns/format');
  return { i18n, t, monthName: format(new Date(2026, 1, 1), 'MMMM') };
}

function textsOf(record: object, path: string, separator: string): [TextKey, string][] {
  return Object.entries(record).flatMap(([key, value]) => {
    const fullPath = `${path}${separator}${key}`;
    return typeof value === 'string' ? [[fullPath as TextKey, value]] : textsOf(value, fullPath, '.');
  });
}

describe('the language of the device', () => {
  it.each([
    ['Portuguese of Portugal', ['pt-PT', 'en-US'], 'pt', 'fevereiro'],
    ['English', ['en-US'], 'en', 'February'],
    ['Spanish in capitals', ['ES-AR'], 'es', 'febrero'],
    ['a language that the app does not support', ['fr-FR', 'en-US'], 'fr', 'fevereiro'],
    ['no language', [], 'pt', 'fevereiro'],
  ])('%s', (_, languageTags, code, february) => {
    const { i18n, t, monthName } = startOnDeviceWith(...languageTags);

    expect(i18n.language).toBe(code);
    expect(monthName).toBe(february);
    // Only the Portuguese texts contain the name of this event.
    expect(t('tags:healthHome.lawyerPartner')).toBe('Pac_VLMPlus_Advogado');
  });
});

describe('the Portuguese texts', () => {
  const { t } = startOnDeviceWith('pt-BR');

  it('are returned for their full key, exactly as they are stored', () => {
    const texts = Object.entries(portuguese).flatMap(([name, records]) => textsOf(records, name, ':'));

    expect(texts.length).toBeGreaterThan(2000);
    expect(texts.filter(([key, text]) => t(key) !== text || text === '')).toEqual([]);
  });

  it('keep the blanks, marks and invisible characters at their edges', () => {
    expect(t('screens:benefits.benefitsFAQ.ifYouDidntFind')).toMatch(/ nosso $/);
    expect(t('components:tokenModal.informCodeOf')).toMatch(/^, insira/);
    expect(t('components:tokenModal.informCodeUbrel')).toContain('\n\n ');
    expect(t('home:doctorList.chooseTheAttendance')).toMatch(/^\u200b.+\u200b$/);
  });

  it('are also found with colons instead of dots', () => {
    const written = 'components:videoControl:modalShareUrl:confirm' as TextKey;

    expect(t(written)).toBe(t('components:videoControl.modalShareUrl.confirm'));
  });

  it('are replaced by the path of an unknown key, which does not compile', () => {
    // @ts-expect-error
    expect(t('others:unknown.text')).toBe('unknown.text');
  });
});

describe.each([
  ['pt', portuguese],
  ['en', english],
  ['es', spanish],
])('the texts in %s', (language, catalogue) => {
  const { t } = startOnDeviceWith(language);

  it('are equal where the app compares two of them', () => {
    expect(t('components:appointmentsDetailsHeader.queries')).toBe(t('others:routeScreens.queries'));
    expect(t('home:triage.payment.services.creditCard')).toBe(t('home:triage.payment.creditCard'));
  });

  it('have the same variables as the Portuguese ones', () => {
    const variablesOf = (text = '') => [...new Set(text.match(/{{\w+}}/g))].sort().join();
    const texts = new Map(textsOf(catalogue.controls, 'controls', ':'));
    const others = textsOf(portuguese.controls, 'controls', ':').filter(
      ([key, text]) => variablesOf(texts.get(key)) !== variablesOf(text),
    );
    expect(others).toEqual([]);
  });
});
