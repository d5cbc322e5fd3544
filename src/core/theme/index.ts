import { saveThemeWith, type ThemeColors, useStyleTheme } from 'kairu-app-components/theme';
import { keyValue } from '@/platform/keyValue';

export { makeStyles, type ThemeColors, theme } from 'kairu-app-components/theme';
export { ThemedSvgImage } from './ThemedSvgImage';
export { ThemeContext, ThemeProviderLocal } from './ThemeProviderLocal';

/** The colours of the brand, for code outside of style tables. */
export const useColors = (): ThemeColors => useStyleTheme().colors;

saveThemeWith(keyValue.write);
