/*
 * Checks each brand's names and colours, and the language of the slogan in the logos. startAs
 * loads the brand module anew with a given brand and device language, since both are read on
 * loading.
 */
import { velmoraLogo } from 'kairu-app-components/logos';
import type { Brand } from '.';

function startAs(brand: Brand, languageTag = 'pt-BR') {
  jest.resetModules();
  // Unlike jest.mock, doMock is not hoisted, so the factory can use the languageTag of this call.
  jest.doMock('expo-localization', () => ({ getLocales: () => [{ languageTag }] }));
  process.env.EXPO_PUBLIC_BRAND = brand;
  // Required after the reset, so that the renderer and the logos share one React instance.
  const { render }: typeof import('@testing-library/react-native') = require('@testing-library/react-native');
  const module: typeof import('.') = require('.');
  return { ...module, render };
}

describe.each<[Brand, string, string, string, string]>([
  ['velmora', 'Velmora', 'Velmora', '#1900AF', '#FF646E'],
  ['orquilo', 'Orquilo', 'Tiravo', '#A04FC9', '#1900AF'],
  ['sanlo', 'Sanlo', 'Sanlo', '#1900AF', '#FF646E'],
])('%s', (brand, appName, appWhitelabel, primary300, secondary300) => {
  const { ThemeAssets, ThemePalette } = startAs(brand);

  it('has its own names and colours', () => {
    expect(ThemeAssets).toMatchObject({ appType: brand, appName, appWhitelabel });
    expect(ThemePalette).toMatchObject({ primary300, secondary300, theme: { kairuprimary300: '#1900AF' } });
  });
});

describe.each([
  ['pt-PT', velmoraLogo.line.portuguese],
  ['es-AR', velmoraLogo.line.other],
])('on a device in %s', (languageTag, line) => {
  const { LogoImg, LogoImgWhite, render } = startAs('velmora', languageTag);

  it('both logos have the slogan in that language', () => {
    for (const Logo of [LogoImg, LogoImgWhite]) {
      // Searching the whole tree as text makes the line's place in the drawing irrelevant.
      expect(JSON.stringify(render(<Logo />).toJSON())).toContain(line);
    }
  });
});
