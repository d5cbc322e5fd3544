import { keepThemeIn, type ThemeColors, useStyleTheme } from 'kairu-app-components/theme';
import { keyValue } from '@/platform/keyValue';

export { makeStyles, type ThemeColors, theme } from 'kairu-app-components/theme';
export { ThemedSvgImage } from './ThemedSvgImage';
export { ThemeContext, ThemeProviderLocal } from './ThemeProviderLocal';

/** The brand's colours, for what a style table can't set. */
export const useColors = (): ThemeColors => useStyleTheme().colors;

keepThemeIn(keyValue.write);
