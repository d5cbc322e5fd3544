export { makeStyles, type Theme, type ThemeColors, ThemeProvider, theme } from 'kairu-app-components';
