export * from './components';
export * from './shared';
export { makeStyles, type Theme, type ThemeColors, ThemeProvider, theme, useStyleTheme } from './theme';
export { keepThemeIn, setTheme } from './tokens';
