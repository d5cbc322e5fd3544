export * from './shared';
export { makeStyles, type Theme, type ThemeColors, ThemeProvider, theme, useStyleTheme } from './theme';
