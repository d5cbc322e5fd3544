/*
 * Loads the brand module afresh for each brand and compares its names and colours; the registry is
 * reset and the variable set before the require, because these values are worked out once, on
 * loading.
 */
import type { Brand } from '.';

function startAs(brand: Brand): typeof import('.') {
  jest.resetModules();
  process.env.EXPO_PUBLIC_BRAND = brand;
  return require('.');
}

it.each<[Brand, string, string, string, string]>([
  ['velmora', 'Velmora', 'Velmora', '#1900AF', '#FF646E'],
  ['orquilo', 'Orquilo', 'Tiravo', '#A04FC9', '#1900AF'],
  ['sanlo', 'Sanlo', 'Sanlo', '#1900AF', '#FF646E'],
])('%s has its own names and colours', (brand, appName, appWhitelabel, primary300, secondary300) => {
  const { ThemeAssets, ThemePalette } = startAs(brand);

  expect(ThemeAssets).toMatchObject({ appType: brand, appName, appWhitelabel });
  expect(ThemePalette).toMatchObject({ primary300, secondary300, theme: { kairuprimary300: '#1900AF' } });
});
