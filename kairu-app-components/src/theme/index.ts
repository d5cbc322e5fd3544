export { makeStyles, ThemeProvider, useStyleTheme } from './makeStyles';
export { type Theme, type ThemeColors, theme } from './theme';
