import { saveThemeWith, type ThemeColors, useStyleTheme } from 'kairu-app-components/theme';
import { keyValue } from '@/platform/keyValue';

export { makeStyles, type ThemeColors, theme } from 'kairu-app-components/theme';
export { ThemedSvgImage } from './ThemedSvgImage';
export { ThemeContext, ThemeProviderLocal } from './ThemeProviderLocal';

/** The colours of the brand, for code outside of style tables. */
export const useColors = (): ThemeColors => useStyleTheme().colors;

// The design system stores a theme, but has no storage of its own.
saveThemeWith(keyValue.write);
