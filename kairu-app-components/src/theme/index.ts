export { saveThemeWith } from '../tokens/themeStorage';
export { makeStyles, ThemeProvider, useStyleTheme } from './makeStyles';
export { type Theme, type ThemeColors, theme } from './theme';
export { type Tints, tintsOf } from './tintsOf';
